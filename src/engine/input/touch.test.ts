/*
 * Puts large and small controls on a window, taps beside them through touch, and checks which
 * sprite hears the click first. With a fingertip of 44, a small control reaches 22 from its
 * middle, and anything at least 132 wide and high counts as ground.
 */
import { beforeEach, expect, it } from 'vitest';
import { Box } from '../container/Box';
import { Button } from '../control/Button';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import type { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { View } from '../scene/View';
import { touch } from './touch';

beforeEach(resetEngine);

/** Stage and page have the same size here: a fingertip takes 44. */
it.each([
  ['on a small button', 110, 'small'],
  ['beside it', 132, 'small'],
  ['too far from it', 140, 'ground'],
  ['beside a large one', 305, 'ground'],
  ['between it and what answers by itself', 92, 'neighbour'],
  ['at the edge of what lies over something larger', 690, 'ground'],
  ['beside a small one on a picture that can be turned', 532, 'small on it'],
  ['beside a small one on a card that opens', 432, 'card'],
] as const)('a finger %s taps what it means', (_, x, meant) => {
  const tapped: string[] = [];
  const hear = (sprite: Sprite, name: string): void => sprite.on('click', sprite, () => tapped.push(name));
  // Added first, so it lies below the window and shows only from 700 to 750.
  hear(stage.addChild(create(Box, { width: 750, height: 600 })), 'shade');
  const ground = stage.addChild(create(View, { width: 700, height: 600 }));
  hear(ground, 'ground');
  const put = (sprite: Sprite, name: string): void => hear(ground.addChild(sprite), name);
  put(create(Box, { x: 40, y: 100, width: 55, height: 20 }), 'neighbour');
  // Its middle is at 110: a finger at 132 is just within 22 of it, one at 140 is not.
  put(create(Button, { x: 100, y: 100, width: 20, height: 20 }), 'small');
  put(create(Button, { x: 200, y: 100, width: 100, height: 60 }), 'large');
  // 130 is less than 132, so the card keeps its own taps, while the picture of 140 gives them to
  // the button on it.
  put(create(Box, { x: 350, y: 50, width: 130, height: 130 }), 'card');
  put(create(Button, { x: 400, y: 100, width: 20, height: 20 }), 'small on the card');
  put(create(Box, { x: 490, y: 50, width: 140, height: 140 }), 'picture');
  put(create(Button, { x: 500, y: 100, width: 20, height: 20 }), 'small on it');
  touch('down', x, 110, 1);
  touch('up', x, 110, 1);
  // A click rises from the innermost sprite, so the first name is the one that was hit.
  expect(tapped[0]).toBe(meant);
});
