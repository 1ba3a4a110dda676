import { RewardNonActivityBaseManager, RewardType, TimerServer } from '#game';
import { pantaozhanlingUI } from '#views';

/** The pass of the peach garden. Who has bought it may sweep the garden. */
export class PeachReward extends RewardNonActivityBaseManager {
  static override readonly FUN_ID = 126;

  constructor() {
    super(RewardType.PEACH, pantaozhanlingUI);
  }

  get rewardAct(): boolean {
    return this.npay;
  }
  get npay(): boolean {
    return this.getBackInfoNpay(this.rewardType);
  }
  get Score(): number {
    return this.score;
  }
  /** Days that it still runs. */
  get lastDay(): number {
    return Math.ceil(this.lastTime / TimerServer.oneDay);
  }

  /** Claims all that can be claimed. */
  reqAll(): void {
    this.getAllKeyAward();
  }
}
