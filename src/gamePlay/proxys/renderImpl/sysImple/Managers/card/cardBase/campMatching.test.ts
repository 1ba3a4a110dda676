/*
 * Checks camp matching both ways: which item camps stand in for a camp, and which heroes pay a
 * cost.
 */
import { expect, test } from 'vitest';
import { getCampArr1, isSameByCamp } from './campMatching';

test.each([
  ['an ordinary camp', 0, [-1, 8, 9, 0, 10]],
  ['a camp of yin and yang', 4, [-1, 7, 9, 4, 10]],
  ['chaos', 6, [-1, 7, 6, 10]],
  ['all ordinary camps', 8, [-1, 0, 1, 2, 3, 9, 8, 10]],
  ['any', -1, [-1, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
])('items that stand in for heroes of %s', (_, camp, camps) => {
  // toEqual compares the order too, which is the order of choice.
  expect(getCampArr1(camp)).toEqual(camps);
});

// Hero's camp, asked camp, hero's star, asked star.
test.each([
  ['another camp', [0, 1, 5, -1], false],
  ['its own camp and star', [0, 0, 5, 5], true],
  ['its own camp, another star', [0, 0, 5, 6], false],
  ['its group', [5, 7, 5, 5], true],
  ['the other group', [5, 8, 5, 5], false],
  ['any', [5, -1, 5, -1], true],
] as const)('a hero and a cost of %s', (_, [camp1, camp2, star1, star2], fits) => {
  expect(isSameByCamp(camp1, camp2, star1, star2)).toBe(fits);
});
