import { timer } from '#engine';

export interface TaskProp {
  readonly taskName?: string;
  /** Ms after the task before is over. Below 0 it begins that long before the other's `exeTime` has passed. */
  readonly delay?: number;
  /** Ms that it is expected to take. */
  readonly exeTime?: number;
}

/** One step of a sequence: it waits, runs, and says itself when it is over. */
export class AsyncTask {
  next: AsyncTask | null = null;
  private _isOver = false;
  private _hasBegun = false;
  /** Ms left to wait. */
  private _rest: number;
  private _since: number | null = null;

  constructor(
    readonly taskName: string,
    private _prop: TaskProp,
    private readonly _run: (done: () => void) => void,
    private readonly _over: () => void,
  ) {
    this._rest = this.Delay;
  }

  get Delay(): number {
    return this._prop.delay ?? 0;
  }
  get IsOver(): boolean {
    return this._isOver;
  }
  get HasTimer(): boolean {
    return this._since !== null;
  }

  /** Waits for what is left of its delay, then runs. */
  play(wait = this._rest): void {
    if (this._hasBegun || this.HasTimer) return;
    this._rest = Math.max(0, wait);
    this._since = timer.now;
    timer.once(this._rest, this, this._begin);
  }

  /** With `reStop` it is as new, else it goes on where it was. */
  clearTimer(reStop = false): void {
    timer.clear(this, this._begin);
    if (this._since !== null) this._rest = Math.max(0, this._rest - (timer.now - this._since));
    this._since = null;
    if (!reStop) return;
    this._isOver = this._hasBegun = false;
    this._rest = this.Delay;
  }

  /** Whether the description changes anything. */
  change(prop: TaskProp): boolean {
    const { delay = this.Delay, exeTime = this._prop.exeTime } = prop;
    if (delay === this.Delay && exeTime === this._prop.exeTime) return false;
    this._prop = { delay, exeTime };
    if (!this._hasBegun) this._rest = delay;
    return true;
  }

  private _begin(): void {
    this._since = null;
    this._hasBegun = true;
    if (this.next && this.next.Delay < 0) this.next.play((this._prop.exeTime ?? 0) + this.next.Delay);
    this._run(() => {
      if (this._isOver || !this._hasBegun) return;
      this._isOver = true;
      this._over();
    });
  }
}
