import { RDBinder, RDType, RewardNonActivityBaseManager, RewardType, SysRef } from '#game';
import { lianyuPassUI } from '#views';

/** The pass of the purgatory tower: each floor counts, and nothing of it is sold. */
export class LianyuPass extends RewardNonActivityBaseManager {
  constructor() {
    super(RewardType.LIANYU, lianyuPassUI);
  }

  protected override register(): void {
    super.register();
    // The tower tells the score.
    this.follow({ '28.166': this.checkTip });
    this.followOpen({ '28.166': this.renderView });
  }

  protected override sendRed(isOn: boolean): void {
    super.sendRed(isOn);
    RDBinder.sendTip(this, RDType.LIANYUREWARD, isOn);
    SysRef.lianyuPagoda.rewardTip = isOn;
  }
}
