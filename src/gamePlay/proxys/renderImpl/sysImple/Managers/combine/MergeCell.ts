/*
 * Draws a merger by looking up its child nodes by name, so these names must stay in the layout.
 * Pieces held and needed read like 9/3, and the icon is grey below the needed number.
 */
import { Box, Label } from '#engine';
import { IconGrid } from '#game';
import type { Merge } from './merges';
import { canMerge, stockOf } from './merges';

/** What a merger makes, and how much there is for it. */
export class MergeCell extends Box<Merge> {
  override set dataSource(merge: Merge) {
    super.dataSource = merge;
    if (!merge) return;
    const { id, reqCnt, reqId } = merge;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: id, dwCount: 1, comEquipStar: true };
    const stock = stockOf(reqId);
    icon.gray = stock < reqCnt;
    this.getChildByName('stock', Label)!.text = `${stock}/${reqCnt}`;
    this.getChildByName('tip')!.visible = canMerge(merge);
  }
}
