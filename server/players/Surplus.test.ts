import { expect, test } from 'vitest';
import { Surplus } from './Surplus';

test('a fifth more of single things is every fifth one', () => {
  const surplus = new Surplus();
  const gifts = [1, 2, 3, 4, 5, 6].map(() => surplus.raise('207007_1|701001_3000', 2000));
  expect(gifts.map((gift) => gift.split('|')[0])).toEqual([1, 1, 1, 1, 2, 1].map((count) => `207007_${count}`));
  expect(gifts[0]).toContain('701001_3600');
});
