import type { Sprite } from '#engine';
import { LayoutBox } from '#engine';

/** Its visible children stand in lines as wide as the box, or of `repeatX` each. */
export class HWrapBox extends LayoutBox {
  private _spaceX = 1;
  private _spaceY = 1;
  private _repeatX = 0;

  get spaceX(): number {
    return this._spaceX;
  }
  set spaceX(value: number) {
    // Scenes may give texts.
    this._spaceX = Number(value);
    this.refresh();
  }

  get spaceY(): number {
    return this._spaceY;
  }
  set spaceY(value: number) {
    this._spaceY = Number(value);
    this.refresh();
  }

  /** 0 wraps by the width. */
  get repeatX(): number {
    return this._repeatX;
  }
  set repeatX(value: number) {
    this._repeatX = Number(value);
    this.refresh();
  }

  protected override layout(): void {
    const room = this.widthSet ? this.width : Number.POSITIVE_INFINITY;
    let x = 0;
    let top = 0;
    let count = 0;
    let before: Sprite | null = null;
    for (const child of this.children) {
      if (!child.visible) continue;
      const width = child.width * child.scaleX;
      const isFull = this._repeatX ? count >= this._repeatX : x + width > room;
      if (before && isFull) {
        x = 0;
        count = 0;
        top += before.height * before.scaleY + this._spaceY;
      }
      child.x = x + child.pivotX * child.scaleX;
      child.y = top + child.pivotY * child.scaleY;
      x += width + this._spaceX;
      count++;
      before = child;
    }
  }
}
