/*
 * Shows the workshop's tasks in the common task panel. It keeps no task state itself but hands on
 * the lottery of its frame.
 */
import { ActivityType, LotteryTaskPanel, NewSerType } from '#game';
import { fuchen1UI } from '#views';
import type { RelicSkinLotteryFrame } from './RelicSkinLotteryFrame';

/** What earns feathers. */
export class RelicSkinLotteryTask extends LotteryTaskPanel<fuchen1UI> {
  declare readonly Master: RelicSkinLotteryFrame;

  constructor(master: RelicSkinLotteryFrame) {
    super(ActivityType.RELIC_SKIN_LOTTERY, NewSerType.RELIC_SKIN_LOTTERY_TASK, master, fuchen1UI);
  }

  /**
   * Looked up at each use, through the frame.
   */
  protected get lottery() {
    return this.Master.lottery;
  }
}
