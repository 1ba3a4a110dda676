import type { Sprite } from '#engine';
import { Rectangle } from '#engine';

/**
 * Cuts a map at the edges of its window. Where that has another size now, as when a phone is turned, its middle stays in the middle.
 * The map can be pulled so far that the last `foot` pixels of the window are free.
 */
export function keepMiddle(map: Sprite, window: Sprite, foot = 0): void {
  const { clip, height, width } = window;
  const x = Math.round(map.x + (width - (clip?.width ?? width)) / 2);
  const y = Math.round(map.y + (height - (clip?.height ?? height)) / 2);
  map.x = Math.min(0, Math.max(x, width - map.width * map.scaleX));
  map.y = Math.min(0, Math.max(y, height - foot - map.height * map.scaleY));
  window.clip = new Rectangle(0, 0, width, height);
}
