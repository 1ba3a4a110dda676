/*
 * Draws a merger in a list: the icon of the result, a figure such as 9/3 for pieces held and
 * needed, and a mark when it can be done. Too few pieces turn the icon grey.
 */
import { Box } from '#engine';
import type { Merge } from './merges';
import { canMerge, stockOf } from './merges';

/** What a merger makes, and how much there is for it. */
export class EquipComBox extends Box<Merge> {
  override set dataSource(merge: Merge) {
    super.dataSource = merge;
    if (!merge) return;
    const { id, reqCnt, reqId } = merge;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: id, dwCount: 1, comEquipStar: true };
    const stock = stockOf(reqId);
    icon.gray = stock < reqCnt;
    this.nodes.stock.text = `${stock}/${reqCnt}`;
    this.nodes.tip.visible = canMerge(merge);
  }
}
