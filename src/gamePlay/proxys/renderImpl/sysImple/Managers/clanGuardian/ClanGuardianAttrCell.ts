/*
 * Shows one attribute with its present value and the gain of the next level.
 */
import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

interface Growth {
  readonly data: { readonly activate: AttrPair | 0; readonly nextActivate: AttrPair | 0 };
}

/** An attribute that a guardian gives, and what its next level adds. */
export class ClanGuardianAttrCell extends Box<Growth> {
  override set dataSource(growth: Growth) {
    super.dataSource = growth;
    const { activate, nextActivate } = growth?.data ?? {};
    // If there is no present value, the next one supplies the type.
    const shown = activate || nextActivate;
    if (!shown) return;
    const { type } = shown;
    const value = activate ? activate.value : 0;
    // From 120 to 150 this shows +30.
    const more = nextActivate ? nextActivate.value - value : 0;
    this.nodes.labName.text = AttrType.toName(type, false);
    this.nodes.labAttr.text = AttrType.toStr(type, value);
    this.nodes.labAddAttr.text = nextActivate ? `+${AttrType.toStr(type, more)}` : '(max)';
    // A gain of zero is hidden, but the mark for the highest level stays.
    this.nodes.labAddAttr.visible = !nextActivate || more !== 0;
  }
}
