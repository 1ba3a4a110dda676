import { Sprite } from '../display/Sprite';
import type { Timer } from '../time/Timer';
import { timer } from '../time/Timer';

/** Moves by a timer that can be another than the client's: battles have their own. It rests while off the stage. */
export abstract class TimedSprite extends Sprite {
  private _timer: Timer = timer;
  private _playing = false;
  private _paused = false;
  /** The timer's clock when it last went on. */
  private _since = 0;

  get timer(): Timer {
    return this._timer;
  }
  set timer(value: Timer) {
    this._timer.clear(this, this._step);
    this._timer = value;
    this._follow();
  }

  /** It keeps what it shows. */
  stop(): void {
    if (!this._playing) return;
    this.halt();
    this.emit('stopped');
  }

  pause(): void {
    this._paused = true;
    this._follow();
  }

  resume(): void {
    this._paused = false;
    this._follow();
  }

  get paused(): boolean {
    return this._paused;
  }

  protected get playing(): boolean {
    return this._playing;
  }

  protected begin(): void {
    this._playing = true;
    this._follow();
  }

  /** Ends without telling anyone. */
  protected halt(): void {
    this._playing = false;
    this._follow();
  }

  /** Ms have passed while it plays. */
  protected abstract advance(elapsed: number): void;

  protected override stageChanged(): void {
    this._follow();
  }

  /** Costs the timer nothing while there is nothing to do. */
  private _follow(): void {
    const { _timer } = this;
    if (this._playing && !this._paused && this.onStage) {
      this._since = _timer.now;
      _timer.frameLoop(1, this, this._step);
    } else _timer.clear(this, this._step);
  }

  private _step(): void {
    const { now } = this._timer;
    const elapsed = now - this._since;
    this._since = now;
    this.advance(elapsed);
  }
}
