import type { Sprite } from '#engine';
import { Tween } from '#engine';

/** Ms for a pixel of the way. */
const PACE = 45;

/** Sends a decoration's "model" from point "path<now>" to the next, and on from there for ever. */
export function gotoNextPath(node: Sprite, now: number): void {
  const { model, path0 }: { readonly model?: Sprite; readonly path0?: Sprite } = node.nodes;
  const from = node.getChildByName(`path${now}`);
  if (!model || !path0 || !from) return;
  const following = node.getChildByName(`path${now + 1}`);
  const to = following ?? path0;
  model.skewY = to.x > from.x ? 0 : 180;
  Tween.to(model, { x: to.x, y: to.y }, PACE * Math.hypot(to.x - from.x, to.y - from.y), {
    coverBefore: true,
    complete: () => gotoNextPath(node, following ? now + 1 : 0),
  });
}
