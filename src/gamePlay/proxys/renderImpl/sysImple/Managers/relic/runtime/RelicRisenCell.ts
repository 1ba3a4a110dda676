import { Box } from '#engine';
import { AttrType } from '#game';
import type { RisenAttr } from '../RelicUpTip';

/** An attribute before and after a rise. */
export class RelicRisenCell extends Box<RisenAttr> {
  override set dataSource(attr: RisenAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { before, type, value } = attr;
    this.nodes.labName.text = `${AttrType.toName(type, false)}：`;
    this.nodes.labBefore.text = before ? AttrType.toStr(type, before) : '0';
    this.nodes.labNow.text = AttrType.toStr(type, value);
  }
}
