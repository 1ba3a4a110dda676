import type { Sprite } from '#engine';
import { pointer } from '#engine';

/** Pixels that a finger may slip while it taps. A list takes the finger before that, when it goes along its way. */
const SLIP = 12;

/** Lets a finger lift things and carry them elsewhere. */
export abstract class Carrier<T> {
  private _thing: T | null = null;
  private _startX = 0;
  private _startY = 0;
  private _carries = false;

  /** The finger is off the ground with it: what is carried appears. */
  protected abstract lifted(thing: T): void;
  /** The finger is somewhere else now. */
  protected abstract moved(thing: T): void;
  /** All looks as before. */
  protected abstract ended(): void;
  /** Then the finger has let it go where it was last. */
  protected abstract released(thing: T): void;

  /** Puts it back. */
  drop(): void {
    pointer.untrack(this);
    if (pointer.follower === this) pointer.follower = null;
    this._thing = null;
    this._carries = false;
    this.ended();
  }

  protected press(thing: T | null): void {
    if (!thing) return;
    this._thing = thing;
    this._startX = pointer.x;
    this._startY = pointer.y;
    pointer.track(this, this._move, this._release);
  }

  private _move(): void {
    if ((this._carries || this._lift()) && this._thing) this.moved(this._thing);
  }

  private _lift(): boolean {
    if (pointer.follower) {
      this.drop();
      return false;
    }
    if (Math.hypot(pointer.x - this._startX, pointer.y - this._startY) < SLIP) return false;
    this._carries = true;
    pointer.follower = this;
    pointer.cancelClick();
    this.lifted(this._thing!);
    return true;
  }

  private _release(): void {
    const { _carries, _thing: thing } = this;
    this.drop();
    if (thing && _carries) this.released(thing);
  }
}

/** Whether it is the owner or lies in it. */
export function isWithin(sprite: Sprite | null, owner: Sprite): boolean {
  for (let above = sprite; above; above = above.parent) if (above === owner) return true;
  return false;
}
