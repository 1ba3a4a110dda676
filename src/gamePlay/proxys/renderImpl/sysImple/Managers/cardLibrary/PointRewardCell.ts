import { Box, Label, List } from '#engine';
import type { IconBox, ItemEntry } from '#game';

export interface PointReward {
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
    this.getChildByName('labScore', Label)!.text = `${score}`;
    this.getChildByName('listRwd', List<IconBox>)!.array = rwd;
    this.getChildByName('imgGet')!.visible = isClaimed;
    this.getChildByName('imgOpen')!.visible = isOpen;
    this.getChildByName('imgWait')!.visible = !isClaimed && !isOpen;
    this.gray = isClaimed;
  }
}
