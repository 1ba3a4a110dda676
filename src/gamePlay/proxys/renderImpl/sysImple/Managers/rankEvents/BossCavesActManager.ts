import { StrTools, SysRef } from '#game';
import { RankPage } from './RankPage';
import { nests } from './raceLooks';

const BY_MAIL = 1589; // 奖励在活动结束后发送至邮箱，伤害达到要求才能上榜

/** Ranks by harm done in the nests of demon beasts. */
export class BossCavesActManager extends RankPage {
  readonly rankType = 67402007;
  readonly rankRes = 'tx_ycb.png';
  readonly introId = 67402003;
  protected readonly texts = 333;
  protected readonly look = nests;

  override get rankRwdIntro(): string {
    return StrTools.toStr(BY_MAIL);
  }

  protected stoneClick(): void {
    SysRef.bossCaveManager.openMe();
  }
}
