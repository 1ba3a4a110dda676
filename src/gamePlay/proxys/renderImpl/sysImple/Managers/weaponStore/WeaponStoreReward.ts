import { RewardNonActivityBaseManager, RewardType, UIStage } from '#game';

/** The pass of the hall: each opened box is a point. */
export class WeaponStoreReward extends RewardNonActivityBaseManager {
  static override readonly FUN_ID = 133;

  constructor() {
    super(RewardType.WEAPONSTORE);
  }

  /** The hall stays open below it. */
  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFree(this);
  }

  get rewardAct(): boolean {
    return this.getBackInfoNpay(this.rewardType);
  }
  get Score(): number {
    return this.score;
  }
}
