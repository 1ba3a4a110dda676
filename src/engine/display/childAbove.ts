import type { Sprite } from './Sprite';

/** The child of `parent` that is or holds the sprite; null when neither does. */
export function childAbove(sprite: Sprite, parent: Sprite): Sprite | null {
  let child: Sprite | null = sprite;
  while (child && child.parent !== parent) child = child.parent;
  return child;
}
