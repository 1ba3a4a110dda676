/*
 * Shows a purchase as a face that shrinks on its way between two sprites.
 */
import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import { EditorImg } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';

const FLIES = 400;
const SIDE = 96;
const SMALL = 0.4;

/** A hero's face flies from where it was bought to where it is now. */
export function flyFace(icon: string, from: Sprite, to: Sprite): void {
  const layer = OrvRender.myAlert;
  const face = new EditorImg(`${icon}.png`);
  const middle = ({ height, width }: Sprite): [number, number] => [width / 2, height / 2];
  // Both middles are converted to the alert layer, since the two sprites may have different
  // parents and the face is a child of that layer.
  const start = from.localToLocal(...middle(from), layer);
  const { x, y } = to.localToLocal(...middle(to), layer);
  Object.assign(face, { width: SIDE, height: SIDE, anchorX: 0.5, anchorY: 0.5, x: start.x, y: start.y });
  layer.addChild(face);
  // The face belongs to this flight alone and goes when it ends.
  const complete = (): void => face.destroy();
  Tween.to(face, { x, y, scaleX: SMALL, scaleY: SMALL }, FLIES, { ease: Ease.cubicInOut, complete });
}
