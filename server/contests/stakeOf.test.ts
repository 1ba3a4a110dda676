import { expect, test } from 'vitest';
import { stakeOf } from './stakeOf';

test.each([
  ['beats the stronger', true, 8, 28],
  ['loses to the stronger', false, 8, 12],
  ['beats the weaker', true, -8, 12],
  ['loses to the weaker', false, -8, 28],
  ['loses to a master', false, 500, 10],
])('who %s', (_, win, lead, moves) => {
  expect(stakeOf({ usual: 20, least: 10, most: 40 }, win, lead)).toBe(moves);
});
