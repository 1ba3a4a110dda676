/*
 * Checks the rules for whose turn it is, cooldowns and fate on small numbers.
 */
import { expect, test } from 'vitest';
import { actsNext, fateLevel, nextCount } from './barRules';

test('companions act in turn, from the second round on', () => {
  // In round 3 the companion before the act is (3 - 2) % 3 + 1 = 2, after it 3.
  const turns = [1, 2, 3, 4, 5].map((round) => [actsNext(round, false), actsNext(round, true)]);
  expect(turns).toEqual([
    [1, 1],
    [1, 2],
    [2, 3],
    [3, 1],
    [1, 2],
  ]);
});

test('an art comes back after its cooldown', () => {
  expect([2, 1, 0].map((count) => nextCount(count, 3))).toEqual([1, 0, 2]);
});

test('a small lead gives no level of fate', () => {
  const levels = [3, 6, 10].map((weiShiCha, i) => ({ id: i + 1, weiShiCha }));
  expect([2, 3, 9, 99].map((lead) => fateLevel(levels, lead))).toEqual([0, 1, 2, 3]);
});
