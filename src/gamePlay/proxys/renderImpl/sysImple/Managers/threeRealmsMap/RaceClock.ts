/*
 * Shows one countdown in two phases, first to the start of the fight and then to its end. start()
 * picks the phase by server time and sets a timer that calls it again for the next one.
 */
import { timer } from '#engine';
import { MyLogicData, StrTools, ThreeRealmsOtherData, TimerCountMode, TimerServer } from '#game';
import type { xianmengditu1UI } from '#views';

const SECOND = 1000;
const UNTIL_FIGHT = 1016; // 距离开战
const UNTIL_END = 1017; // 距离结束

/** Counts until teams may march, then until the race ends. */
export class RaceClock {
  private readonly _countdown = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(private readonly _ui: Pick<xianmengditu1UI, 'labTime' | 'labTimeDesc'>) {
    this._countdown.timerListener = (_, text) => (_ui.labTime.text = text);
  }

  /** `begin` is the server second in which the fight was called. */
  start(begin: number): void {
    const { race } = ThreeRealmsOtherData;
    this.stop();
    if (!race) return;
    const now = MyLogicData.data.srvSysSec;
    // With begin 1000, readyTime 60 and time 600, a start at 1030 counts 30 seconds to 1060; the
    // call at 1061 counts 539 to 1600.
    const ready = begin + race.readyTime;
    const isBefore = now < ready;
    const end = isBefore ? ready : begin + race.time;
    if (now >= end) return;
    this._ui.labTimeDesc.text = `${StrTools.getLocalText(isBefore ? UNTIL_FIGHT : UNTIL_END)}:`;
    this._countdown.startCount(SECOND * (end - now));
    timer.once(SECOND * (end - now + 1), this, this.start, [begin]);
  }

  stop(): void {
    this._countdown.stopCount();
    timer.clear(this, this.start);
  }
}
