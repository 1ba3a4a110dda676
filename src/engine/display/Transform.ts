import type { Point } from '../core/Point';

const RADIANS = Math.PI / 180;

/** How a sprite lies in its parent. The matrix follows from the rest when it is next read. */
export class Transform {
  x = 0;
  y = 0;
  pivotX = 0;
  pivotY = 0;
  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  skewX = 0;
  skewY = 0;

  private _turned = false;
  private _a = 1;
  private _b = 0;
  private _c = 0;
  private _d = 1;

  /** To be called after a change of scale, rotation or skew. */
  turn(): void {
    const { scaleX, scaleY } = this;
    this._turned = this.rotation !== 0 || this.skewX !== 0 || this.skewY !== 0;
    if (this._turned) {
      const x = (this.rotation + this.skewY) * RADIANS;
      const y = (this.rotation - this.skewX) * RADIANS;
      this._a = Math.cos(x) * scaleX;
      this._b = Math.sin(x) * scaleX;
      this._c = -Math.sin(y) * scaleY;
      this._d = Math.cos(y) * scaleY;
    } else {
      this._a = scaleX;
      this._b = 0;
      this._c = 0;
      this._d = scaleY;
    }
  }

  /** From the sprite's coordinates to those of its parent. */
  toParent(point: Point): void {
    const x = point.x - this.pivotX;
    const y = point.y - this.pivotY;
    point.x = this._a * x + this._c * y + this.x;
    point.y = this._b * x + this._d * y + this.y;
  }

  /** Back. A sprite scaled to nothing has no inside: everything lies infinitely far away. */
  fromParent(point: Point): void {
    const { _a: a, _b: b, _c: c, _d: d } = this;
    const x = point.x - this.x;
    const y = point.y - this.y;
    const area = a * d - b * c;
    point.x = (d * x - c * y) / area + this.pivotX;
    point.y = (a * y - b * x) / area + this.pivotY;
  }

  /** How much longer a line along the sprite's x or y axis is in the parent. */
  get stretchX(): number {
    return this._turned ? Math.hypot(this._a, this._b) : Math.abs(this.scaleX);
  }

  get stretchY(): number {
    return this._turned ? Math.hypot(this._c, this._d) : Math.abs(this.scaleY);
  }
}
