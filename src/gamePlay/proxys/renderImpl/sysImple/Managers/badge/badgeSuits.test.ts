/*
 * Checks countSuits and isReached on badges that carry only the fields these read.
 */
import { expect, test } from 'vitest';
import { countSuits, isReached } from './badgeSuits';

const badge = (suitId: number, starVal: number) => ({ badgeTpl: { suitId }, starVal }) as never;

test('a suit counts its badges by the stars that they have at least, each suit by itself', () => {
  const counts = countSuits([badge(1, 2), badge(1, 1), badge(1, 0), badge(2, 3)]);
  // Stars 2, 1 and 0: three badges have at least 0, two at least 1 and one at least 2.
  expect(counts.get(1)).toEqual({ 0: 3, 1: 2, 2: 1 });
  expect([0, 1, 2].map((star) => isReached(counts.get(1)!, { lev: 2, star }))).toEqual([true, true, false]);
  expect(isReached(counts.get(2)!, { lev: 2, star: 0 })).toBe(false);
});
