import { Point } from '../core/Point';
import { pointer } from '../input/Pointer';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import type { ScrollArea } from './ScrollArea';

/** After so many pixels it is a scroll, and the release raises no click. */
const SLOP = 10;
/** The speed is that of the last ms before the release. */
const MEMORY = 100;
const AXES = ['x', 'y'] as const;

/** Lets a finger pull the content of a panel or list. */
export class FingerScroll {
  /** Where the finger took hold, and where the content stood then. */
  private readonly _from = new Point();
  private readonly _grip = new Point();
  private readonly _at = new Point();
  private _trail: { x: number; y: number; time: number }[] = [];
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
    this._trail = [];
    this._held = true;
    pointer.on('move', this, this._move);
    pointer.on('up', this, this.end);
  }

  /** Lets go. */
  end(): void {
    if (!this._held) return;
    this._held = false;
    pointer.off('move', this);
    pointer.off('up', this);
    for (const axis of AXES) this._area.barFor(axis)?.release(this._speed(axis));
    this._trail = [];
  }

  private _move(): void {
    const at = this._find(this._at);
    if (pointer.follower !== this) {
      if (pointer.follower) this.end();
      if (pointer.follower || !this._isScroll()) return;
      pointer.follower = this;
      pointer.cancelClick();
      this._from.set(at.x, at.y);
    }
    mainLoop.highMoveState = 2;
    this._trail = [...this._trail.filter(({ time }) => timer.now - time <= MEMORY), { ...at, time: timer.now }];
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

  /** Of the content, in pixels a ms. */
  private _speed(axis: 'x' | 'y'): number {
    const [first] = this._trail;
    const last = this._trail.at(-1);
    if (!last || timer.now - last.time > MEMORY / 2 || last.time === first.time) return 0;
    return (first[axis] - last[axis]) / (last.time - first.time);
  }
}
