import type { Motion } from './skeletonFile';

/** Less than any two events can lie apart. */
const BEFORE = 0.001;
const NONE: string[] = [];

/** One playing of a motion, or of a part of it: where it stands and what it passes. Times are ms at natural speed. */
export class MotionRun {
  position: number;
  readonly start: number;
  readonly end: number;
  /** Events up to here have been told. */
  private _told: number;

  /** Without an end it plays to the motion's own. A start beyond it leaves nothing to play. */
  constructor(
    readonly motion: Motion,
    readonly loop: boolean,
    start = 0,
    private readonly _wantedEnd = 0,
  ) {
    const { duration } = motion;
    this.end = _wantedEnd > 0 ? Math.min(_wantedEnd, duration) : duration;
    this.start = Math.max(0, Math.min(start, this.end));
    this.position = this.start;
    this._told = this.start - BEFORE;
  }

  get ended(): boolean {
    return !this.loop && this.position >= this.end;
  }

  /** The same playing with a motion that another file has under this name. */
  goOn(motion: Motion): MotionRun {
    const next = new MotionRun(motion, this.loop, this.start, this._wantedEnd);
    next.position = Math.min(this.position, next.end);
    next._told = this._told;
    return next;
  }

  /** Goes on, and answers the names of the events passed. */
  advance(time: number): string[] {
    const { start, end, _told: from } = this;
    const next = this.position + time;
    if (next < end || !this.loop) {
      this.position = Math.min(next, end);
      return this._tell(this.position);
    }
    const length = end - start;
    if (length <= 0) return NONE;
    const passed = this._tell(end);
    this.position = start + ((next - start) % length);
    this._told = start - BEFORE;
    // After a stall of several rounds each event is told once.
    return [...passed, ...this._tell(time < length ? this.position : Math.min(this.position, from))];
  }

  private _tell(to: number): string[] {
    const from = this._told;
    this._told = to;
    const { events } = this.motion;
    if (!events.length) return NONE;
    return events.filter(({ time }) => time > from && time <= to).map(({ name }) => name);
  }
}
