/*
 * Frames the event with a single tab and keeps the time left below its entrance icon. Whenever the
 * server sends the list of events, the frame looks for its own entry and restarts the clock from
 * that entry's end. The clock then writes each tick to the icon, whether or not the panel is open.
 */
import {
  ActFrameManager,
  ActivityType,
  BtnID,
  EndTimerType,
  MyLogicData,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stNoticeOAInitInfo } from '#netData';
import { xianshizhuUI } from '#views';
import { KoiManagerAct } from './KoiManagerAct';

const TAB = 1;
const DAYS = 718; // [day]天[hh]时

/** The pond of the lucky fish. */
export class KoiNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.KOI];
  readonly ButtonID = BtnID.KOI;
  readonly RdType = 357;
  readonly koi: KoiManagerAct;
  /** How long it runs stands below its icon. */
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(xianshizhuUI);
    this.koi = new KoiManagerAct(ActivityType.KOI, TAB, this);
    this._clock.timerListener = (rest) => {
      // From a full day on, days and hours are shown; below that, hours, minutes and seconds.
      const format = rest >= TimerServer.oneDay ? StrTools.getLocalText(DAYS) : '[hh]:[mm]:[ss]';
      SysRef.actEntranceManager.setEndTime(EndTimerType.KOI, TimerServer.formatByMiniSec(format, rest, true));
    };
  }

  protected override updateActState(body: stNoticeOAInitInfo): void {
    super.updateActState(body);
    const own = body.infos.find(({ mainid }) => mainid === ActivityType.KOI);
    // Server times are in seconds, the clock takes milliseconds. An end already past gives 0
    // instead of a negative time.
    if (own) this._clock.startCount(Math.max(0, 1000 * (own.endtime - MyLogicData.data.srvSysSec)));
  }
}
