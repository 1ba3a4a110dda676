import type { RankReward } from '#game';
import { RankRewardCell, showPlace } from '#game';

/** What places in the tournament get: those who share a row have no medal. */
export class WgRwdBox extends RankRewardCell {
  override set dataSource(row: RankReward) {
    super.dataSource = row;
    if (row && row.lastid + 1 < row.id) showPlace(this, 0, `${row.lastid + 1}-${row.id}`);
  }
}
