import { Box, Label, Picture } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

const GAP = 5;

/** An attribute of somebody's hero. */
export class CardInfoAttrCell extends Box<AttrPair> {
  override set dataSource(attr: AttrPair) {
    super.dataSource = attr;
    if (!attr) return;
    const name = this.getChildByName('labName', Label)!;
    const value = this.getChildByName('labAttr', Label)!;
    name.text = `${AttrType.toName(attr.type)}:`;
    value.text = AttrType.toStr(attr.type, attr.value);
    value.x = name.x + name.textWidth + GAP;
    this.getChildByName('imgSign', Picture)!.alpha = attr.value ? 1 : 0.4;
  }
}
