/*
 * Sends short rows of fights through a fresh KRStand and compares the tier, points and buffer that
 * remain.
 */
import { expect, test } from 'vitest';
import { KRStand } from './KRStand';

/**
 * Tops are 60, 120 and 200, with spans of 60, 60 and 80. One victory wins a series, and two
 * defeats lose it.
 */
const tiers = [60, 120, 200].map((top, i) => ({
  top,
  span: 60 + 20 * Number(i === 2),
  buffer: 20,
  series: [1, 2] as const,
}));
const fought = (...fights: readonly (readonly [win: boolean, gain: number])[]) => {
  const stand = new KRStand(tiers);
  for (const [win, gain] of fights) stand.fight(win, gain);
  return [stand.tier, stand.points, stand.buffer];
};

// A lost series costs a fifth of 60, so 60 becomes 48. In the last case the second defeat takes
// the remaining 8 of the buffer and 4 points, and 56 lies below tier 2.
test.each([
  ['points stop at the top of a tier', [[true, 90]], [1, 60, 20]],
  [
    'a series leads on',
    [
      [true, 90],
      [true, 9],
    ],
    [2, 60, 20],
  ],
  [
    'a series can be lost once, not twice',
    [
      [true, 90],
      [false, 9],
      [true, 9],
    ],
    [2, 60, 20],
  ],
  [
    'a lost series costs a part of the tier',
    [
      [true, 90],
      [false, 9],
      [false, 9],
    ],
    [1, 48, 20],
  ],
  [
    'a defeat takes the buffer first',
    [
      [true, 90],
      [true, 9],
      [false, 12],
    ],
    [2, 60, 8],
  ],
  [
    'then it leads down',
    [
      [true, 90],
      [true, 9],
      [false, 12],
      [false, 12],
    ],
    [1, 56, 20],
  ],
] as const)('%s', (_, fights, stand) => {
  expect(fought(...(fights as readonly (readonly [boolean, number])[]))).toEqual(stand);
});
