import { beforeEach, expect, test } from 'vitest';
import { resetEngine } from '../core/reset';
import { stage } from '../display/Stage';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';
import { FramePlayer } from './FramePlayer';

beforeEach(() => resetEngine());

/** Four pictures, told apart by their widths 1 to 4. */
const frames = [1, 2, 3, 4].map((width) => new Texture(new Page(null, width, 1)));

test.each([
  ['once', 0, false, '1 1 2 3 4 4. 4'],
  ['from the third', 2, false, '3 3 4 4. 4 4 4'],
  ['for ever', 0, true, '1 1 2 3 4 1 1'],
])('a pass takes its cycle time: %s', (_, frame, loop, expected) => {
  const player = stage.addChild(new FramePlayer());
  player.frames = frames;
  player.cycleTime = 500;
  player.play(frame, loop);
  let shown = `${player.width}`;
  let end = '';
  player.on('stopped', player, () => {
    end = '.';
  });
  for (let step = 0; step < 6; step++) {
    mainLoop.step(100);
    shown += ` ${player.width}${end}`;
    end = '';
  }
  expect(shown).toBe(expected);
});

test('frames that come late join the running pass', () => {
  const player = stage.addChild(new FramePlayer());
  player.play(0, true);
  mainLoop.step(600);
  player.frames = frames;
  expect(player.width).toBe(3);
});
