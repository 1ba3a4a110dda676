import type { Page } from '../load/Page';
import type { Sprite } from './Sprite';

/** Draws the stage. There is none in tests: sprites work without. */
export interface Renderer {
  /** Red, green, blue, alpha of each pixel of the sprite; null when it isn't shown. */
  capture(sprite: Sprite): { pixels: Uint8ClampedArray; width: number; height: number } | null;
  /** A copy of what the screen shows: what has changed since the last frame isn't on it, nor is `top` with all that lies above it. */
  photograph(top?: Sprite): Page | null;
}

let current: Renderer | null = null;

export function renderer(): Renderer | null {
  return current;
}

export function useRenderer(next: Renderer | null): void {
  current = next;
}
