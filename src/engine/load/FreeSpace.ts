import { Point } from '../core/Point';

/** Finds room for rectangles: each goes where its lower edge comes out highest. */
export class FreeSpace {
  /** The lower outline of what is taken, from left to right. */
  private _steps: { x: number; y: number; width: number }[];

  constructor(
    private readonly _width: number,
    private readonly _height: number,
  ) {
    this._steps = [{ x: 0, y: 0, width: _width }];
  }

  /** Null when none is left. */
  take(width: number, height: number): Point | null {
    let best: Point | null = null;
    for (const { x } of this._steps) {
      if (x + width > this._width) break;
      const y = this._depth(x, width);
      if (y + height <= this._height && (!best || y < best.y)) best = new Point(x, y);
    }
    if (best) this._fill(best.x, best.y + height, width);
    return best;
  }

  /** How far down the outline reaches below a stretch. */
  private _depth(x: number, width: number): number {
    const below = this._steps.filter((step) => step.x < x + width && step.x + step.width > x);
    return Math.max(...below.map((step) => step.y));
  }

  private _fill(x: number, y: number, width: number): void {
    const end = x + width;
    const left = this._steps.filter((step) => step.x < x).map((s) => ({ ...s, width: Math.min(s.width, x - s.x) }));
    const right = this._steps
      .filter((step) => step.x + step.width > end)
      .map((s) => ({ x: Math.max(s.x, end), y: s.y, width: s.x + s.width - Math.max(s.x, end) }));
    this._steps = [...left, { x, y, width }, ...right];
  }
}
