/*
 * Builds one window with a button, a text field, a list and a silent box side by side, moves the
 * mouse to a place on each, and compares the cursor. The x of each row picks the sprite, as y
 * stays at 50.
 */
import { beforeEach, expect, it } from 'vitest';
import { Box } from '../container/Box';
import { List } from '../container/List';
import { Button } from '../control/Button';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import type { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { TextInput } from '../text/TextInput';
import { mainLoop } from '../time/MainLoop';
import { cursorOver } from './cursorOver';
import { pointer } from './Pointer';

beforeEach(resetEngine);

it.each([
  ['a button that opens something', 50, 'pointer'],
  ['the picture on it', 20, 'pointer'],
  ['a field to write in', 150, 'text'],
  ['a cell that can be selected', 250, 'pointer'],
  ['the rest of its list', 390, ''],
  ['what only keeps taps from the city below', 450, ''],
  ['the ground that closes the window', 600, ''],
] as const)('a mouse shows what can be clicked: %s', (_, x, cursor) => {
  const hear = (sprite: Sprite): Sprite => {
    // An empty listener is enough: cursorOver only asks whether there is one.
    sprite.on('click', sprite, () => {});
    return sprite;
  };
  hear(stage);
  const ground = stage.addChild(hear(create(Box, { width: 750, height: 1334 })));
  const button = ground.addChild(hear(create(Button, { width: 100, height: 100 })));
  // It has no listener itself, so the search goes on to the button around it.
  button.addChild(create(Box, { width: 40, height: 100, mouseEnabled: true }));
  ground.addChild(create(TextInput, { x: 100, width: 100, height: 100 }));
  const cellTemplate = { type: 'Box', props: { width: 100, height: 100 } };
  const list = create<List>(List, { x: 200, width: 200, height: 100, selectEnabled: true, cellTemplate });
  // One cell fills 200 to 300; at 390 the list is hit beside it.
  ground.addChild(list).array = [1];
  // Nothing listens here, so the ground decides, and that is too large for a pointer.
  ground.addChild(create(Box, { x: 400, width: 100, height: 100, mouseEnabled: true }));
  mainLoop.step(16);
  pointer.move(x, 50);
  expect(cursorOver(pointer.target)).toBe(cursor);
});
