import { Point } from '../core/Point';
import { pointer } from '../input/Pointer';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import type { ScrollArea } from './ScrollArea';

/** After so many pixels it is a scroll, and the release raises no click. */
const SLOP = 10;
/** Within so many ms the speed follows the finger's. */
const MEMORY = 20;
const AXES = ['x', 'y'] as const;

/** Lets a finger pull the content of a panel or list. */
export class FingerScroll {
  /** Where the finger took hold, and where the content stood then. */
  private readonly _from = new Point();
  private readonly _grip = new Point();
  private readonly _at = new Point();
  /** Where it was in the last frame, how long that took, and its speed since then. */
  private readonly _last = new Point();
  private readonly _speed = new Point();
  private _time = 0;
  private _frame = 16;
  private _held = false;

  constructor(private readonly _area: ScrollArea) {}

  press(): void {
    for (const axis of AXES) {
      const bar = this._area.barFor(axis);
      // A finger laid on gliding content stops it and clicks nothing.
      if (bar?.gliding) pointer.cancelClick();
      if (bar) this._grip[axis] = bar.grip();
    }
    this._find(this._from);
    this._at.set(this._from.x, this._from.y);
    this._last.set(this._from.x, this._from.y);
    this._speed.set(0, 0);
    this._time = timer.now;
    this._held = true;
    pointer.track(this, this._move, this.end);
    mainLoop.on('frame', this, this._sample);
  }

  /** Lets go. */
  end(): void {
    if (!this._held) return;
    this._held = false;
    pointer.untrack(this);
    mainLoop.off('frame', this);
    // A flick can end before the next frame.
    if (this._at.x !== this._last.x || this._at.y !== this._last.y) this._follow(this._frame);
    const scrolled = pointer.follower === this;
    for (const axis of AXES) this._area.barFor(axis)?.release(scrolled ? -this._speed[axis] : 0);
  }

  private _move(): void {
    const at = this._find(this._at);
    if (pointer.follower !== this) {
      if (pointer.follower) this.end();
      if (pointer.follower || !this._isScroll()) return;
      pointer.follower = this;
      pointer.cancelClick();
      this._from.set(at.x, at.y);
      this._last.set(at.x, at.y);
    }
    mainLoop.highMoveState = 2;
    for (const axis of AXES) this._area.barFor(axis)?.pull(this._grip[axis] + this._from[axis] - at[axis]);
  }

  private _find(out: Point): Point {
    return this._area.globalToLocal(pointer.x, pointer.y, out);
  }

  /** Whether the finger has gone far enough, and along a way that the content can go. */
  private _isScroll(): boolean {
    const x = Math.abs(this._at.x - this._from.x);
    const y = Math.abs(this._at.y - this._from.y);
    return (x >= SLOP && x >= y && !!this._area.barFor('x')) || (y >= SLOP && y >= x && !!this._area.barFor('y'));
  }

  private _sample(): void {
    const passed = timer.now - this._time;
    if (passed <= 0) return;
    this._time = timer.now;
    this._frame = passed;
    this._follow(passed);
  }

  /** Takes over the finger's speed, the more the longer it has had it: one that rests loses it. */
  private _follow(passed: number): void {
    const share = 1 - Math.exp(-passed / MEMORY);
    for (const axis of AXES) {
      this._speed[axis] += ((this._at[axis] - this._last[axis]) / passed - this._speed[axis]) * share;
      this._last[axis] = this._at[axis];
    }
  }
}
