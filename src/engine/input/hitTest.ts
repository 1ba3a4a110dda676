/*
 * Searches a tree of sprites from the top down, turning the point into each sprite's own
 * coordinates on the way. What is hidden, disabled or clipped away there takes its whole branch
 * out.
 */
import { Point } from '../core/Point';
import type { Sprite } from '../display/Sprite';

/** The topmost sprite that catches the pointer at this point of `root`'s parent. */
export function hitTest(root: Sprite, x: number, y: number): Sprite | null {
  if (!root.visible || !root.mouseEnabled || root.disabled) return null;
  const point = new Point(x, y);
  root.fromParent(point);
  if (root.clip && !root.clip.contains(point.x, point.y)) return null;
  const hit =
    among(root, root.partsAbove, point) ?? among(root, root.children, point) ?? among(root, root.parts, point);
  if (hit) return hit;
  return root.catchesPointer && covers(root, point) ? root : null;
}

function among(owner: Sprite, sprites: readonly Sprite[], { x, y }: Point): Sprite | null {
  // Backwards, because later sprites lie above earlier ones.
  for (let i = sprites.length - 1; i >= 0; i--) {
    const hit = sprites[i] === owner.mask ? null : hitTest(sprites[i], x, y);
    if (hit) return hit;
  }
  return null;
}

function covers({ hitArea, width, height }: Sprite, { x, y }: Point): boolean {
  if (hitArea) return hitArea.width > 0 && hitArea.height > 0 && hitArea.contains(x, y);
  // Right and lower edges are outside, so sprites side by side don't share a point.
  return x >= 0 && y >= 0 && x < width && y < height;
}
