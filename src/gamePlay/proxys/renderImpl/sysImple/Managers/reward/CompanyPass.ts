import { RDBinder } from '../../RDBinder';
import { RDType } from '../../RDType';
import { RewardNonActivityBaseManager } from './RewardBase/RewardNonActivityBaseManager';
import { RewardType } from './RewardType';

/** Beside the hunt. */
const ENTRY = 424;

/** The pass of all players: the more come along, the further it leads. */
export class CompanyPass extends RewardNonActivityBaseManager {
  constructor() {
    super(RewardType.QUANMINKUAIZHAN);
    RDBinder.leadTo(ENTRY, RDType.STAGE);
  }

  getIsActivition(): boolean {
    return this.getBackInfoNpay(this.rewardType);
  }

  /** How many have come. */
  getBackInfoPersonNum(): number {
    return this.score;
  }

  protected override sendRed(isOn: boolean): void {
    super.sendRed(isOn);
    RDBinder.sendTip(this, ENTRY, isOn);
  }
}
