import { Box } from '#engine';
import { UITools } from '#game';
import type { SupremeRankRwdTpl } from './SupremeRankRwdTpl';

/** A place, and what it gets. */
export class SupremeBatRwdCell extends Box<SupremeRankRwdTpl> {
  override set dataSource(row: SupremeRankRwdTpl) {
    super.dataSource = row;
    if (!row) return;
    UITools.showViewSwitcherByName(this.nodes.boxRank, `${row.rank}`);
    this.nodes.listRwd.array = row.rwds.map((ctn) => ({ ctn }));
  }
}
