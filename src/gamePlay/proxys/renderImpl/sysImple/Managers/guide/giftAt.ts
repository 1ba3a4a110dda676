import type { Sprite } from '#engine';
import { Button, hitTest, stage } from '#engine';

/** What gifts that wait are labelled with, alone or all at once. */
const CLAIM = /领取$/;

/** The button there that gives a gift at once. */
export function giftAt(x: number, y: number): Sprite | null {
  for (let node = hitTest(stage, x, y); node; node = node.parent)
    if (node instanceof Button && CLAIM.test(node.label)) return node;
  return null;
}
