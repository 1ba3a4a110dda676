import type { Container } from 'pixi.js';
import { PixiSlot } from 'pixi-dragonbones-runtime';

/** Parts of a figure follow the blend mode of the whole, unless they have one of their own. */
export class SkSlot extends PixiSlot {
  /** The library keeps its pools by this text. */
  static override toString(): string {
    return '[class SkSlot]';
  }

  protected override _updateBlendMode(): void {
    super._updateBlendMode();
    const { _renderDisplay: shown } = this as unknown as { _renderDisplay: Container };
    if (shown.blendMode === 'normal') shown.blendMode = 'inherit';
  }
}
