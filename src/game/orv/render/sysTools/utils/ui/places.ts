import type { Sprite } from '#engine';
import { Point } from '#engine';
import { OrvRender } from '../../../OrvRender';

export function localToLocal(from: Sprite, to: Sprite, point: Point, offsetX = 0, offsetY = 0): Point {
  return from.localToLocal(offsetX, offsetY, to, point);
}

/** In the coordinates of the stage layer around it; without one, in those of the topmost node. */
export function localToUILayer(from: Sprite, posResult = new Point(), offsetX = 0, offsetY = 0): Point {
  const { myMain, myFloat, myTips, myAlert } = OrvRender;
  const layers = [myMain, myFloat, myTips, myAlert];
  let around = from;
  while (around.parent && !layers.includes(around)) around = around.parent;
  return from.localToLocal(offsetX, offsetY, around, posResult);
}

/** Moves it to another parent, and leaves it where it is on the screen. */
export function changeLayer(s: Sprite, targetLayer: Sprite, index = -1): void {
  const { parent } = s;
  if (!parent || parent === targetLayer) return;
  const { x, y } = parent.localToLocal(s.x, s.y, targetLayer);
  s.x = x;
  s.y = y;
  if (index < 0) targetLayer.addChild(s);
  else targetLayer.addChildAt(s, index);
}

export function centerHorizontal(node: Sprite): void {
  node.centerX = 0;
}

/** Whether it is that node, or inside it. */
export function isBelong(node: Sprite | null, ancestor: Sprite): boolean {
  for (let each = node; each; each = each.parent) if (each === ancestor) return true;
  return false;
}
