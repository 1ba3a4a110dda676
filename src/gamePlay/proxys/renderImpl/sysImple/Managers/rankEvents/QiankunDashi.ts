import { ActivityType, BtnID, EndTimerType, MyLogicData, StrTools, SysRef, TimerCountMode, TimerServer } from '#game';
import type { stNoticeOAInitInfo } from '#netData';
import { MoJinRankManager } from './MoJinRankManager';
import { clouds } from './raceLooks';

const DAYS = 718; // [day]天[hh]时
const CLOCK = '[hh]:[mm]:[ss]';
const RULES = 1176;
/** The lottery whose draws it counts. */
const DRAWS = 72;

/** The ranking of those who draw from the clouds. */
export class QiankunDashi extends MoJinRankManager {
  override readonly MainID = [ActivityType.BS_QIANKUN_RANK];
  override readonly ButtonID = BtnID.BS_QIANKUN_RANK;
  override readonly rankType = 31;
  override readonly rankRes = 'tx_cjcs.png';
  protected override readonly look = clouds;
  private readonly _homeTimer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  override get RdType(): number {
    return 382;
  }
  override get introId(): number {
    return RULES;
  }

  protected override followCount(): void {
    this.follow({ '2.133': this.updateCostNum });
  }

  protected override stoneClick(): void {
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, DRAWS);
  }

  /** Its icon tells how long it still runs. */
  protected override updateActState(body: stNoticeOAInitInfo): void {
    super.updateActState(body);
    const own = body.infos.findLast(({ mainid }) => mainid === ActivityType.BS_QIANKUN_RANK);
    if (!own) return;
    this._homeTimer.timerListener = (rest) => this.homeTimerLoop(rest);
    this._homeTimer.startCount(Math.max(0, 1000 * (own.endtime - MyLogicData.data.srvSysSec)));
  }

  homeTimerLoop(rest: number): void {
    const format = rest >= TimerServer.oneDay ? StrTools.getLocalText(DAYS) : CLOCK;
    SysRef.actEntranceManager.setEndTime(EndTimerType.QIANKUN, TimerServer.formatByMiniSec(format, rest, true));
  }
}
