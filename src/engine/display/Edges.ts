import type { Placed } from './Placed';

/** Distances from the parent's edges or centre; NaN is unset. */
export class Edges {
  left = Number.NaN;
  right = Number.NaN;
  top = Number.NaN;
  bottom = Number.NaN;
  centerX = Number.NaN;
  centerY = Number.NaN;

  get hasX(): boolean {
    return !(Number.isNaN(this.left) && Number.isNaN(this.right) && Number.isNaN(this.centerX));
  }

  get hasY(): boolean {
    return !(Number.isNaN(this.top) && Number.isNaN(this.bottom) && Number.isNaN(this.centerY));
  }

  /** Whether it hangs on more than the parent's near edge: then it can't decide the parent's size. */
  get followsWidth(): boolean {
    return !(Number.isNaN(this.right) && Number.isNaN(this.centerX));
  }

  get followsHeight(): boolean {
    return !(Number.isNaN(this.bottom) && Number.isNaN(this.centerY));
  }

  /** Puts the sprite where its edges say, in a parent of this size. */
  apply(sprite: Placed, width: number, height: number): void {
    const { scaleX, scaleY } = sprite;
    if (this.hasX) {
      const size = place(width, scaleX, this.left, this.right, this.centerX);
      if (size !== null) sprite.width = size;
      sprite.x = position(width, sprite.width * scaleX, sprite.pivotX * scaleX, this.left, this.right, this.centerX);
    }
    if (this.hasY) {
      const size = place(height, scaleY, this.top, this.bottom, this.centerY);
      if (size !== null) sprite.height = size;
      sprite.y = position(height, sprite.height * scaleY, sprite.pivotY * scaleY, this.top, this.bottom, this.centerY);
    }
  }
}

/** The size between both edges; null when they don't decide it. */
function place(room: number, scale: number, near: number, far: number, center: number): number | null {
  if (!Number.isNaN(center) || Number.isNaN(near) || Number.isNaN(far)) return null;
  return (room - near - far) / (scale || 0.01);
}

function position(room: number, size: number, pivot: number, near: number, far: number, center: number): number {
  if (!Number.isNaN(center)) return Math.round((room - size) / 2 + center + pivot);
  if (!Number.isNaN(near)) return Math.round(near + pivot);
  return Math.round(room - size - far + pivot);
}
