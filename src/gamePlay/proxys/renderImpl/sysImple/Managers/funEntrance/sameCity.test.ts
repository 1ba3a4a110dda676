import { test } from 'vitest';
import type { Sprite } from '#engine';
import { stage } from '#engine';
import { expect } from '#test';
import { Client } from '#test/Client';
import { Story } from '#test/Story';
import { shownSprites } from '#test/walk/findSprite';

const MINUTE = 60_000;
const CLOCK = /\d+:\d\d/g;

/** Messages float there, and are gone a moment later; notices take turns. */
const PASSING = /^\/alert\/|\/notices\//;

/** Whatever stays, by its way from the stage, with its words and picture. */
function shown(): string[] {
  const wayOf = (sprite: Sprite | null): string =>
    sprite && sprite !== stage ? `${wayOf(sprite.parent)}/${sprite.ui?.var || sprite.name}` : '';
  const lookOf = (sprite: Sprite): string => {
    const { label = '', skin = '', text = '' } = sprite as Sprite & { label?: string; skin?: string; text?: string };
    return `${skin} ${label || text}`.replace(CLOCK, '');
  };
  return [...shownSprites(stage)]
    .map((sprite) => `${wayOf(sprite)} ${lookOf(sprite)}`)
    .filter((line) => !PASSING.test(line))
    .toSorted();
}

test.each([
  ['has played for weeks', { start: { level: 60 } }],
  ['has all there is', {}],
])('a lost connection changes nothing in the city of who %s', async (_, player) => {
  const client = await Client.start(player);
  const game = new Story(client);
  // Robots have asked to be friends by then.
  for (let minute = 0; minute < 3; minute++) game.wait(MINUTE);
  const before = shown();
  game.loseLine();
  client.role.tellBase();
  game.wait(MINUTE / 2);
  expect(shown()).toEqual(before);
  game.end();
  game.leave();
});
