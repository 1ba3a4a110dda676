/*
 * Counts down the time until a stage opens: showMe stores the seconds, afterOpen starts the timer
 * with them, and afterClose stops it.
 */
import { ManagerBase, TimerCountMode, TimerServer, UIStage } from '#game';
import { shenyuanhuilang6UI } from '#views';

/** How long a stage is still closed. */
export class AbysmTip extends ManagerBase<shenyuanhuilang6UI> {
  private _seconds = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(shenyuanhuilang6UI);
    this._timer.timerListener = (ms) => {
      if (this.isOpen) this._ui.time.text = TimerServer.getDownStrBySec2(ms);
    };
  }

  showMe(seconds: number): void {
    this._seconds = seconds;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The timer takes milliseconds, so a wait of 90 seconds starts at 90000.
    this._timer.startCount(this._seconds * 1000);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }
}
