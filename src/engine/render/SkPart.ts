import { Matrix, Sprite, Texture } from 'pixi.js';
import type { PartLook } from './Pose';

/** A picture that lies as its bone says, without the way over angles and back. */
export class SkPart extends Sprite {
  readonly place = new Matrix();
  private _look: PartLook | null = null;

  constructor() {
    super(Texture.EMPTY);
  }

  override updateLocalTransform(): void {
    this.localTransform.copyFrom(this.place);
  }

  wear(look: PartLook): void {
    if (look === this._look) return;
    this._look = look;
    const { alpha, blendMode, texture, tint, visible } = look;
    Object.assign(this, { alpha, blendMode, texture, tint, visible });
  }
}
