import { List } from '../container/List';
import { ScrollArea } from '../container/ScrollArea';
import { Point } from '../core/Point';
import { childAbove } from '../display/childAbove';
import type { Sprite } from '../display/Sprite';
import { View } from '../scene/View';
import { hitTest } from './hitTest';

/** Whatever is as many fingertips wide and high loses nothing beside the small controls on it. */
const VAST = 3;
/** Where it looks around the finger. */
const RINGS = 3;
const WAYS = 8;

/**
 * How far a finger has missed the small control that it means: it lies on the ground beside it. Every control can be hit as if it were as
 * large as a `fingertip`, unless something else lies there.
 */
export function missedBy(root: Sprite, { x, y }: Point, fingertip: number): Point {
  const ground = hitTest(root, x, y);
  if (ground && isGround(ground, fingertip))
    for (let ring = 1; ring <= RINGS; ring++)
      for (let way = 0; way < WAYS; way++) {
        const far = (fingertip / 2) * (ring / RINGS);
        const angle = (2 * Math.PI * way) / WAYS;
        const missed = new Point(far * Math.cos(angle), far * Math.sin(angle));
        const near = hitTest(root, x + missed.x, y + missed.y);
        if (near && !isGround(near, fingertip) && keepsScrolling(ground, near) && reaches(near, x, y, fingertip))
          return missed;
      }
  return new Point();
}

/** Nothing there hears a tap but the panel as a whole, or something vast: a hero's picture, the shade around a window, the battle. */
function isGround(sprite: Sprite, fingertip: number): boolean {
  if (sprite instanceof ScrollArea) return true;
  for (let above: Sprite | null = sprite; above; above = above.parent) {
    if (above instanceof View) return true;
    // Cells may be selected by their list.
    if (above instanceof ScrollArea) return !(above instanceof List && above.selectEnabled);
    if (above.hearsPointer) return isVast(above, VAST * fingertip);
  }
  return false;
}

const isVast = ({ globalScaleX, globalScaleY, width, height }: Sprite, least: number): boolean =>
  width * globalScaleX >= least && height * globalScaleY >= least;

/** The finger may want to pull what it lies on: a control in there lets it do so. */
function keepsScrolling(ground: Sprite, control: Sprite): boolean {
  for (let above: Sprite | null = ground; above; above = above.parent)
    if (above instanceof ScrollArea && (above.barFor('x') || above.barFor('y')) && !childAbove(control, above))
      return false;
  return true;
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
