import type { BLEND_MODES, Texture } from 'pixi.js';

/** How a figure's parts lie and look at one moment of a motion, in drawing order. */
export interface Pose {
  /** Six numbers a part: those of its matrix. */
  readonly places: Float32Array;
  /** Parts that look as before have the same object. */
  readonly looks: readonly PartLook[];
}

export interface PartLook {
  readonly texture: Texture;
  readonly visible: boolean;
  readonly alpha: number;
  readonly tint: number;
  readonly blendMode: BLEND_MODES;
}
