import { Box } from '#engine';
import type { ItemEntry } from '#game';

export interface RewardOfRank {
  /** "1", "6-10" */
  readonly rank: string;
  readonly items: readonly ItemEntry[];
}

/** What a place in a race gives. */
export class ThreeRealmsAwardCell extends Box<RewardOfRank> {
  override set dataSource(reward: RewardOfRank) {
    super.dataSource = reward;
    if (!reward) return;
    this.nodes.labRank.text = `第${reward.rank}名`;
    this.nodes.listRwd.array = [...reward.items];
  }
}
