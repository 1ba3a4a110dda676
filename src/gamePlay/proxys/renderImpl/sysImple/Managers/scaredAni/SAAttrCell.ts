import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

/** What a beast gives, and what one worship more would add. */
export class SAAttrCell extends Box<AttrPair & { readonly more: number }> {
  override set dataSource(attr: AttrPair & { readonly more: number }) {
    super.dataSource = attr;
    if (!attr) return;
    const { more, type, value } = attr;
    this.nodes.labName.text = AttrType.toName(type, false);
    this.nodes.labValue.text = `+${AttrType.toStr(type, Math.round(value))}`;
    this.nodes.labMore.text = more > 0 ? AttrType.toStr(type, Math.round(more)) : '';
    this.nodes.up.visible = more > 0;
  }
}
