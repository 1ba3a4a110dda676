import { ScrollArea } from '../container/ScrollArea';
import { Point } from '../core/Point';
import type { Sprite } from '../display/Sprite';
import { View } from '../scene/View';
import { hitTest } from './hitTest';

/** Where it looks around the finger. */
const RINGS = 3;
const WAYS = 8;

/**
 * How far a finger has missed the small control that it means: it lies on the ground beside it. Every control can be hit as if it were as
 * large as a `fingertip`, unless something else lies there.
 */
export function missedBy(root: Sprite, { x, y }: Point, fingertip: number): Point {
  const ground = hitTest(root, x, y);
  if (ground && isGround(ground))
    for (let ring = 1; ring <= RINGS; ring++)
      for (let way = 0; way < WAYS; way++) {
        const far = (fingertip / 2) * (ring / RINGS);
        const angle = (2 * Math.PI * way) / WAYS;
        const missed = new Point(far * Math.cos(angle), far * Math.sin(angle));
        const near = hitTest(root, x + missed.x, y + missed.y);
        if (near && !isGround(near) && keepsScrolling(ground, near) && reaches(near, x, y, fingertip)) return missed;
      }
  return new Point();
}

/** Nothing there hears a tap but the panel as a whole. */
function isGround(sprite: Sprite): boolean {
  if (sprite instanceof ScrollArea) return true;
  for (let above: Sprite | null = sprite; above; above = above.parent) {
    if (above instanceof View) return true;
    // Cells are selected by their list.
    if (above.hearsPointer || above instanceof ScrollArea) return false;
  }
  return false;
}

/** The finger may want to pull what it lies on: a control in there lets it do so. */
function keepsScrolling(ground: Sprite, control: Sprite): boolean {
  if (!(ground instanceof ScrollArea)) return true;
  for (let above = control.parent; above; above = above.parent) if (above === ground) return true;
  return false;
}

/** Whether the point lies on the control only once that is as large as a fingertip. If it does so already, something covers the control there. */
function reaches(control: Sprite, x: number, y: number, fingertip: number): boolean {
  const { globalScaleX, globalScaleY, hitArea, width, height } = control;
  const area = hitArea ?? { x: 0, y: 0, width, height };
  const at = control.globalToLocal(x, y);
  const isWithin = (least: number): boolean =>
    Math.abs(at.x - area.x - area.width / 2) * globalScaleX <= Math.max(area.width * globalScaleX, least) / 2 &&
    Math.abs(at.y - area.y - area.height / 2) * globalScaleY <= Math.max(area.height * globalScaleY, least) / 2;
  return isWithin(fingertip) && !isWithin(0);
}
