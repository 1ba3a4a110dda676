import { expect, test } from 'vitest';
import type { Player } from '../Player';
import { LonePlay } from './LonePlay';

const TAKES = 20;

test.each<[string, readonly (readonly [at: number, what: 'login' | 'begins' | 'wins'])[], boolean]>([
  [
    'too soon',
    [
      [100, 'begins'],
      [110, 'wins'],
    ],
    false,
  ],
  [
    'in time',
    [
      [100, 'begins'],
      [120, 'wins'],
    ],
    true,
  ],
  [
    'too soon after the last one',
    [
      [100, 'wins'],
      [110, 'wins'],
    ],
    false,
  ],
  [
    'with a new line since the beginning',
    [
      [100, 'begins'],
      [110, 'login'],
      [121, 'wins'],
    ],
    true,
  ],
  [
    'without a line',
    [
      [100, 'login'],
      [101, 'begins'],
      [101, 'wins'],
    ],
    true,
  ],
  [
    'begun without a line',
    [
      [100, 'login'],
      [101, 'begins'],
      [110, 'wins'],
    ],
    true,
  ],
])('a game won %s', (_, steps, isWon) => {
  const player = { now: 50 };
  const play = new LonePlay(player as Player);
  let last: unknown;
  for (const [at, what] of steps) {
    player.now = at;
    last = play[what](TAKES);
  }
  expect(last).toBe(isWon);
});
