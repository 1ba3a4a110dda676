import type { Container } from 'pixi.js';
import { PixiSlot } from 'pixi-dragonbones-runtime';
import { SkPart } from './SkPart';

/** Parts of a figure follow the blend mode of the whole, unless they have one of their own. */
export class SkSlot extends PixiSlot {
  /** The library keeps its pools by this text. */
  static override toString(): string {
    return '[class SkSlot]';
  }

  protected override _updateTransform(): void {
    const { _renderDisplay: shown, _textureScale: size } = this as unknown as Hidden;
    if (!(shown instanceof SkPart)) {
      super._updateTransform();
      return;
    }
    const { a, b, c, d, tx, ty } = this.globalTransformMatrix;
    const x = tx - (a * this._pivotX + c * this._pivotY);
    const y = ty - (b * this._pivotX + d * this._pivotY);
    shown.place.set(a * size, b * size, c * size, d * size, x, y);
  }

  protected override _updateBlendMode(): void {
    super._updateBlendMode();
    const { _renderDisplay: shown } = this as unknown as Hidden;
    if (shown.blendMode === 'normal') shown.blendMode = 'inherit';
  }
}

interface Hidden {
  readonly _renderDisplay: Container;
  readonly _textureScale: number;
}
