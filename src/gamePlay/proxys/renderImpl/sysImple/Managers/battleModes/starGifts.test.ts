/*
 * Checks which tiers dayTiers keeps for a number of stars, and in what state.
 */
import { expect, test } from 'vitest';
import { dayTiers } from './starGifts';

const tiers = [{ starLevel: 10 }, { starLevel: 30 }, { starLevel: 60 }];
/**
 * Pairs of star level and state: 0 is far, 1 got, 2 due.
 */
const shown = (stars: number, claimed: number) =>
  dayTiers(tiers, stars, claimed).map(({ cot, tpl }) => [tpl.starLevel, cot]);

test('a day gives the highest tier that the stars reach, once', () => {
  expect(shown(5, 0)).toEqual([
    [10, 0],
    [30, 0],
    [60, 0],
  ]);
  // 45 stars reach 10 and 30, and the lower of the two drops out.
  expect(shown(45, 0)).toEqual([
    [30, 2],
    [60, 0],
  ]);
  // Claimed before more stars were won.
  expect(shown(45, 0b10)).toEqual([
    [30, 1],
    [60, 0],
  ]);
});
