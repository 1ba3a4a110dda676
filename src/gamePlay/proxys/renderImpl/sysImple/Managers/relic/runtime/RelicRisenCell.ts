import { Box, Label } from '#engine';
import { AttrType } from '#game';
import type { RisenAttr } from '../RelicUpTip';

/** An attribute before and after a rise. */
export class RelicRisenCell extends Box<RisenAttr> {
  override set dataSource(attr: RisenAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { before, type, value } = attr;
    const write = (name: string, text: string): void => {
      this.getChildByName(name, Label)!.text = text;
    };
    write('labName', `${AttrType.toName(type, false)}：`);
    write('labBefore', before ? AttrType.toStr(type, before) : '0');
    write('labNow', AttrType.toStr(type, value));
  }
}
