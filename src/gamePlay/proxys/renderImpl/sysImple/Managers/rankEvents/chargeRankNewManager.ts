import { StrTools, SysRef } from '#game';
import { RankPage } from './RankPage';
import { ingots } from './raceLooks';

const OWN_POINTS = 420; // 我的积分
const REWARDS = 1420; // 榜单奖励
const CHARGE = 67402001; // 前往充值

/** Ranks by what players have paid in. */
export class chargeRankNewManager extends RankPage {
  readonly rankType = 67402010;
  readonly rankRes = 'tx_czb.png';
  readonly introId = 67402004;
  protected readonly texts = 166;
  protected readonly look = ingots;

  override get needsMoney(): boolean {
    return true;
  }

  override get typeName(): string {
    return StrTools.getLocalText(REWARDS);
  }
  override get stoneName(): string {
    return StrTools.getLocalText(CHARGE);
  }
  override get numTitle(): string {
    return `${StrTools.getLocalText(OWN_POINTS)}:`;
  }

  protected stoneClick(): void {
    SysRef.rechargeManager.openMe();
    this.closeMe();
  }
}
