import { Box } from '#engine';
import type { ActivitySubTpl } from '#game';
import { ItemTool, StrTools } from '#game';

const ROUND = 680; // 第&0&期

/** The prize of a day. */
export class KoiRoundsCell extends Box<ActivitySubTpl> {
  override set dataSource(row: ActivitySubTpl) {
    super.dataSource = row;
    if (!row) return;
    this.nodes.txtRound.text = StrTools.getLocalText(ROUND, [row.subID]);
    this.nodes.listRewards.array = ItemTool.splitAsItems(row.rwd0);
  }
}
