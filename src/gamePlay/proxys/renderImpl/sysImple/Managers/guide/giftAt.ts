import type { Sprite } from '#engine';
import { Button, hitTest, Label, stage } from '#engine';

/** What gifts that wait are labelled with, alone or all at once. */
const CLAIM = /领取$/;

/** What gives a gift there at once: a button, or a strip that says so. */
export function giftAt(x: number, y: number): Sprite | null {
  for (let node = hitTest(stage, x, y); node; node = node.parent)
    if (node instanceof Button ? CLAIM.test(node.label) : node.hasListener('click') && node.children.some(offers))
      return node;
  return null;
}

/** Other texts that end so tell when there will be a gift, or that it is taken. */
const offers = (node: Sprite): boolean => node instanceof Label && node.visible && node.text === '领取';
