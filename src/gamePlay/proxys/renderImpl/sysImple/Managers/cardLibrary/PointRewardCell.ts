import { Box } from '#engine';
import type { ItemEntry } from '#game';

interface PointReward {
  readonly score: number;
  readonly rwd: readonly ItemEntry[];
  readonly isClaimed: boolean;
  /** There are points enough for it. */
  readonly isOpen: boolean;
}

/** A step on the way of a camp's points. */
export class PointRewardCell extends Box<PointReward> {
  override set dataSource(reward: PointReward) {
    super.dataSource = reward;
    const { isClaimed, isOpen, rwd, score } = reward;
    this.nodes.labScore.text = `${score}`;
    this.nodes.listRwd.array = rwd;
    this.nodes.imgGet.visible = isClaimed;
    this.nodes.imgOpen.visible = isOpen;
    this.nodes.imgWait.visible = !isClaimed && !isOpen;
    this.gray = isClaimed;
  }
}
