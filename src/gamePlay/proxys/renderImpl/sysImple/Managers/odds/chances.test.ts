/*
 * Checks that the weights inside a pack only split that pack's own weight, and that equal prizes
 * from several packs are added up.
 */
import { expect, test } from 'vitest';
import { chancesIn, sharesOf, unpacked } from './chances';

test('packs share out their own chance, however their contents are weighed', () => {
  const contents = ['7_1_50|8_1_50', '7_1_1|9_2_3'].map(chancesIn);
  // Weights 3 and 1 make 4 in all. Item 7 gets 1.5 from the first pack and 0.25 from the second:
  // 1.75 / 4 = 0.4375.
  const packs = [3, 1].map((weight, item) => ({ item, count: 1, weight }));
  const shares = sharesOf(unpacked(packs, (pack) => contents[pack])).map(({ item, share }) => [item, share]);
  expect(shares).toEqual([
    [9, 0.1875],
    [8, 0.375],
    [7, 0.4375],
  ]);
});
