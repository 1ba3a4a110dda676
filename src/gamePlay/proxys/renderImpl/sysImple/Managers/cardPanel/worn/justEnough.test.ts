/*
 * Checks which food `justEnough` picks, with plain numbers that are their own experience.
 */
import { expect, test } from 'vitest';
import { justEnough } from './justEnough';

test('what is eaten is enough, the plainest first, and nothing too much', () => {
  const eaten = (missing: number, ...food: number[]) => justEnough(food, (exp) => exp, missing);
  // For 650 the first pass takes all three, 800 together. One 100 can go, as 700 is still enough;
  // the other stays, as 600 isn't.
  expect([eaten(250, 100, 100, 100, 600), eaten(500, 100, 100, 600), eaten(650, 100, 100, 600), eaten(0, 100)]).toEqual(
    [[100, 100, 100], [600], [100, 600], []],
  );
  // All that there is, where it isn't enough.
  expect(eaten(900, 100, 600)).toEqual([100, 600]);
});
