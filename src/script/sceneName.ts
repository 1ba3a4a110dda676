import type { Sprite } from '#engine';
import { View } from '#engine';

/** The scene that a node stands in, for messages to whoever made it. */
export function sceneName(node: Sprite): string {
  for (let each: Sprite | null = node; each; each = each.parent)
    if (each instanceof View) {
      const { scene } = each.constructor as typeof View;
      if (scene) return scene;
    }
  return '';
}
