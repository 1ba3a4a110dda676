import { timer } from '#engine';
import { single } from '#src/kelto/framework/single';

/** Moves by itself on the map. */
export interface Moving {
  /** The next frame, which comes so many ms after the last. */
  move(elapsed: number): void;
}

/** Moves all that does so by itself, once a frame: first those who walk, then what follows them. */
export class MapMoves {
  private readonly _walking = new Set<Moving>();
  private readonly _following = new Set<Moving>();
  private _last = 0;

  static getMe(): MapMoves {
    return single(MapMoves);
  }

  get count(): number {
    return this._walking.size + this._following.size;
  }

  walk(one: Moving): void {
    this._add(this._walking, one);
  }

  follow(one: Moving): void {
    this._add(this._following, one);
  }

  end(one: Moving): void {
    this._walking.delete(one);
    this._following.delete(one);
    if (!this.count) timer.clear(this, this._step);
  }

  private _add(group: Set<Moving>, one: Moving): void {
    if (!this.count) {
      this._last = timer.now;
      timer.frameLoop(1, this, this._step);
    }
    group.add(one);
  }

  private _step(): void {
    const elapsed = timer.now - this._last;
    this._last = timer.now;
    if (!elapsed) return;
    for (const group of [this._walking, this._following]) for (const one of group) one.move(elapsed);
  }
}
