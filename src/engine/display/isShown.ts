import type { Sprite } from './Sprite';

/** Neither it nor anything that it lies in is hidden. */
export function isShown(sprite: Sprite): boolean {
  for (let above: Sprite | null = sprite; above; above = above.parent) if (!above.visible) return false;
  return true;
}
