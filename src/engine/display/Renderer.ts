import type { Sprite } from './Sprite';

/** Draws the stage. There is none in tests: sprites work without. */
export interface Renderer {
  /** What the sprite shows or how it lies has changed; drawn with the next frame. */
  touch(sprite: Sprite): void;
  draw(): void;
  /** Null when the picture can't be had. */
  capture(sprite: Sprite): { pixels: Uint8ClampedArray; width: number; height: number } | null;
  /** Frees what it made for the sprite. */
  forget(sprite: Sprite): void;
}
