/*
 * Checks the rest price around its ten-minute edges, and how the steps of an upgrade are paid.
 */
import { expect, test } from 'vitest';
import { priceOf, resetPrice } from './farmRules';

test.each([
  [599, 1],
  [600, 2],
  [1500, 3],
])('%i seconds of rest cost %i', (left, price) => expect(resetPrice(1, left)).toBe(price));

test('drops pay as long as there are some, then jade', () => {
  const steps = [
    { items: 1, coins: 1 },
    { items: 2, coins: 3 },
    { items: 2, coins: 4 },
  ];
  // With 3 held, the first two steps take 1 + 2 drops; the third would make 5, so it costs its 4
  // jade.
  expect(priceOf(steps, 3)).toEqual({ items: 3, coins: 4 });
});
