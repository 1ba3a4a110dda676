import { expect, test } from 'vitest';
import { hopEffects, planHits, readEffects } from './skillEntries';

test('hits share a result, and the last one ends where the server says', () => {
  const total = { changehp: -1001, elechangehp: -100, finalhp: 999 };
  const hits = planHits(total, [100, 100, 100], [3000, 3000, 4000]);
  expect(hits.map(({ at, changehp, elechangehp, finalhp }) => [at, changehp, elechangehp, finalhp])).toEqual([
    [100, -300, -30, 1700],
    [200, -300, -30, 1400],
    [300, -401, -40, 999],
  ]);
});

test('nobody falls before the last hit, and hits without a share do nothing', () => {
  const hits = (changehp: number, finalhp: number, shares: readonly number[]) =>
    planHits({ changehp, elechangehp: 0, finalhp }, [0, 10], shares).map((hit) => [hit.changehp, hit.finalhp]);
  expect(hits(-500, 200, [10_000])).toEqual([
    [-500, 200],
    [0, 200],
  ]);
  // What rounding leaves is the last one's: nobody stands on with a life that is gone.
  expect(hits(-1, 0, [3000, 3000])).toEqual([
    [0, 1],
    [-1, 0],
  ]);
});

test('effects of a jump: later ones have those of the last', () => {
  const ids = (hop: number): number[] => hopEffects('1_0_0_2,2|3|4_5', hop).map(({ id }) => id);
  expect([0, 1, 5].map(ids)).toEqual([[1, 2], [3], [4]]);
  expect([readEffects('0'), readEffects('')]).toEqual([[], []]);
});
