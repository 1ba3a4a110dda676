import type { Sprite } from '#engine';
import { Point } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';

interface Place {
  x: number;
  y: number;
}

/** Writes into `point`, which may be a sprite to put there. */
export function localToLocal<T extends Place>(from: Sprite, to: Sprite, point: T, offsetX = 0, offsetY = 0): T {
  const { x, y } = from.localToLocal(offsetX, offsetY, to);
  return Object.assign(point, { x, y });
}

/** In the coordinates of the stage layer around it; without one, in those of the topmost node. */
export function localToUILayer(from: Sprite, posResult: Place = new Point(), offsetX = 0, offsetY = 0): Place {
  const { myMain, myFloat, myTips, myAlert } = OrvRender;
  const layers = [myMain, myFloat, myTips, myAlert];
  let around = from;
  while (around.parent && !layers.includes(around)) around = around.parent;
  return localToLocal(from, around, posResult, offsetX, offsetY);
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
