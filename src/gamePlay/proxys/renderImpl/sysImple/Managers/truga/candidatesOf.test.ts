/*
 * Checks candidatesOf with heroes of a single kind, whose ids are their places in the list of
 * stars. The sort keeps equals in order, so of 3, 5, 5 id 1 comes first.
 */
import { expect, test } from 'vitest';
import { candidatesOf } from './candidatesOf';

test.each([
  ['a copy in the line-up with as many stars takes the place', [3, 5, 5], [2], [2]],
  ['a weaker one that stands comes besides', [9, 5], [1], [0, 1]],
  ['others of the kind stay away', [9, 9, 5], [], [0]],
])('%s', (_, stars, standing, chosen) => {
  const heroes = stars.map((Star, id) => ({ id, Sign: 1, Star })).sort((a, b) => b.Star - a.Star);
  expect(candidatesOf(heroes, ({ id }) => (standing as number[]).includes(id)).map(({ id }) => id)).toEqual(chosen);
});
