import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';

/** Ms in which a new place is reached. */
const TIME = 1000;

/** Something that follows another, at ease. */
export class CatchUp {
  private _goal: Place | null = null;
  private _left = 0;

  /** Moves it; false when it was there already. */
  step(follower: { x: number; y: number }, { x, y }: Place, elapsed: number): boolean {
    if (follower.x === x && follower.y === y) return false;
    if (this._goal?.x !== x || this._goal.y !== y) {
      this._goal = { x, y };
      this._left = TIME;
    }
    const part = this._left <= elapsed ? 1 : elapsed / this._left;
    this._left -= elapsed;
    follower.x = part === 1 ? x : follower.x + (x - follower.x) * part;
    follower.y = part === 1 ? y : follower.y + (y - follower.y) * part;
    return true;
  }
}
