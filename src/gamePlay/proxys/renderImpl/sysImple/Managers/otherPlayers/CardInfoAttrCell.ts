/*
 * Writes one attribute as its name and value, and dims the sign when the value is 0.
 */
import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

const GAP = 5;

/** An attribute of somebody's hero. */
export class CardInfoAttrCell extends Box<AttrPair> {
  override set dataSource(attr: AttrPair) {
    super.dataSource = attr;
    if (!attr) return;
    const name = this.nodes.labName;
    const value = this.nodes.labAttr;
    name.text = `${AttrType.toName(attr.type)}:`;
    value.text = AttrType.toStr(attr.type, attr.value);
    // The name's text must be set before this, since its width places the value.
    value.x = name.x + name.shownWidth + GAP;
    this.nodes.imgSign.alpha = attr.value ? 1 : 0.4;
  }
}
