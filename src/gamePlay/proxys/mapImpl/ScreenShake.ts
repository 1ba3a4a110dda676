import type { Sprite } from '#engine';
import { timer } from '#engine';

export interface Shake {
  /** 0 sideways, 1 up and down, 2 both. */
  readonly mode?: number;
  /** To and fro. */
  readonly times?: number;
  /** How far at first, in pixels. */
  readonly offsetX?: number;
  readonly offsetY?: number;
  /** Ms between two places. */
  readonly speed?: number;
}

/** Shakes a sprite around its origin, less and less. */
export class ScreenShake {
  private _tick = 0;

  constructor(private readonly _shaken: Sprite) {}

  start({ mode = 1, times = 2, offsetX = 20, offsetY = 20, speed = 32 }: Shake): void {
    this.stop();
    const reach = { x: mode === 1 ? 0 : offsetX, y: mode === 0 ? 0 : offsetY };
    const place = (axis: 'x' | 'y', isOut: boolean): number => {
      const offset = isOut ? reach[axis] : 0;
      if (isOut) reach[axis] /= 2;
      return offset;
    };
    const move = (): void => {
      const isOut = this._tick % 4 > 1;
      // With both, one axis is out while the other is back.
      const offsets = { x: place('x', isOut), y: place('y', mode === 2 ? !isOut : isOut) };
      Object.assign(this._shaken, offsets);
      if (++this._tick > 4 * times + 1) this.stop();
    };
    timer.loop(speed, this, move);
  }

  /** Everything is back in its place. */
  stop(): void {
    timer.clearAll(this);
    this._tick = 0;
    Object.assign(this._shaken, { x: 0, y: 0 });
  }
}
