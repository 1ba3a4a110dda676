/*
 * Ties the window to its map and its pass, and keeps a countdown for its entrance icon. Each state
 * update that holds an entry for this activity restarts the clock, whose listener then writes the
 * remaining time below the icon.
 */
import {
  ActFrameManager,
  ActivityType,
  BtnID,
  EndTimerType,
  MyLogicData,
  RDType,
  SysRef,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stNoticeOAInitInfo } from '#netData';
import { xianshizhuUI } from '#views';
import { MirrorMap } from './MirrorMap';
import { MirrorPass } from './MirrorPass';

/** The window of the mirror game, with its stages and its pass. */
export class MirrorAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.MIRROR];
  readonly ButtonID = BtnID.MIRROR;
  readonly RdType = RDType.MIRROR;
  readonly map: MirrorMap;
  readonly pass: MirrorPass;

  /** How long it runs stands below its icon. */
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(xianshizhuUI);
    this.map = new MirrorMap(this);
    this.pass = new MirrorPass(this.RdType, this);
    this._clock.timerListener = (rest) =>
      SysRef.actEntranceManager.setEndTime(EndTimerType.MIRR, TimerServer.getDownStrBySec2(rest));
  }

  protected override updateActState(body: stNoticeOAInitInfo): void {
    super.updateActState(body);
    const own = body.infos.find(({ mainid }) => mainid === ActivityType.MIRROR);
    // The difference is in seconds and the clock takes ms: an end 60 seconds ahead starts it at
    // 60000. An end that has passed counts as 0.
    if (own) this._clock.startCount(Math.max(0, 1000 * (own.endtime - MyLogicData.data.srvSysSec)));
  }
}
