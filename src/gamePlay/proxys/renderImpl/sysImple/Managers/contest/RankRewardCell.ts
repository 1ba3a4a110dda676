import { Box } from '#engine';
import { showPlace } from './rankViews';

/** What the places up to `id` get, from the one after `lastid` on. */
export interface RankReward {
  readonly id: number;
  readonly lastid: number;
  readonly rwd: readonly { readonly type: number; readonly value: number }[];
}

const MEDALS = 4;

export class RankRewardCell extends Box<RankReward> {
  override set dataSource(row: RankReward) {
    super.dataSource = row;
    if (!row) return;
    const { id, lastid, rwd } = row;
    showPlace(this, id, lastid + 1 === id ? `${id}` : `${lastid + 1}-${id}`, MEDALS);
    this.nodes.listRwd.array = [...rwd];
  }
}
