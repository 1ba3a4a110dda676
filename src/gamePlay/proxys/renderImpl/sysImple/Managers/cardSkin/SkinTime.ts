/*
 * Counts down the time left of a skin and writes it on the label. Each show replaces the count
 * before it, and when the time is up the timer stops and the owner is told through _ended.
 */
import { MyLogicData, TimerCountMode, TimerDisMode, TimerServer } from '#game';
import { formatTime } from '#src/game/orv/render/sysTools/utils/timer/formatTime';
import type { yingxiongpifuUI } from '#views';

const { oneDay, oneHour } = TimerServer;
const LONG = '#3BBF98';
const SHORT = '#FF8080';

/** How long the chosen skin lasts. */
export class SkinTime {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor(
    private readonly _ui: Pick<yingxiongpifuUI, 'boxTime' | 'labTime'>,
    private readonly _ended: () => void,
  ) {
    this._timer.timerListener = (rest) => this._tick(rest);
  }

  /** The second at which it ends; others show none. */
  show(end: number): void {
    this.stop();
    // Ends come in seconds, the timer runs in milliseconds: 90 seconds ahead starts it at 90000.
    const rest = (end - MyLogicData.data.srvSysSec) * 1000;
    this._ui.boxTime.visible = end > 0 && rest > 0;
    if (this._ui.boxTime.visible) this._timer.startCount(rest);
  }

  stop(): void {
    this._timer.stopCount();
  }

  private _tick(rest: number): void {
    const { labTime } = this._ui;
    if (rest <= 0) {
      // Stopped before the callback, so that a count begun in there is not stopped again.
      this.stop();
      this._ended();
      return;
    }
    // Above a day it shows days and hours, above an hour hours and minutes, below that minutes and
    // seconds.
    const isLong = rest > oneDay;
    const { DISMODE_CHINESE_DAY_HOUR1, DISMODE_CHINESE_HOUR_MM5, DISMODE_CHINESE_MM_SS5 } = TimerDisMode;
    const short = rest > oneHour ? DISMODE_CHINESE_HOUR_MM5 : DISMODE_CHINESE_MM_SS5;
    labTime.text = `剩余${formatTime(isLong ? DISMODE_CHINESE_DAY_HOUR1 : short, new Date(rest), true)}`;
    labTime.color = isLong ? LONG : SHORT;
  }
}
