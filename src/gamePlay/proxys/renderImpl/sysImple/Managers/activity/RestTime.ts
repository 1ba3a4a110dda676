import type { Label } from '#engine';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';

/** Counts down into a label, in the two largest units. */
export class RestTime {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  /** `over` stands there at the end. */
  constructor(private readonly _over = '') {}

  show(label: Label, ms: number): void {
    this._timer.timerListener = (rest) => {
      label.text = TimerServer.getDownStrBySec2(rest) || this._over;
    };
    this._timer.startCount(Math.max(0, ms));
  }

  stop(): void {
    this._timer.stopCount();
  }
}
