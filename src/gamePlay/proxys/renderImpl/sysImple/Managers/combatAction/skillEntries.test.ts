import { expect, test } from 'vitest';
import { hopEffects, planHits, readEffects } from './skillEntries';

test('hits share a result, and the last one ends where the server says', () => {
  const total = { changehp: -1001, elechangehp: -100, finalhp: 999 };
  const hits = planHits(total, 2000, [100, 100, 100], [3000, 3000, 4000]);
  expect(hits.map(({ at, changehp, elechangehp, finalhp }) => [at, changehp, elechangehp, finalhp])).toEqual([
    [100, -300, -30, 1700],
    [200, -300, -30, 1400],
    [300, -400, -40, 999],
  ]);
});

test('nobody falls before the last hit, and hits without a share do nothing', () => {
  const total = { changehp: -500, elechangehp: 0, finalhp: 200 };
  expect(planHits(total, 300, [0, 10], [10_000]).map(({ changehp, finalhp }) => [changehp, finalhp])).toEqual([
    [-500, 1],
    [0, 200],
  ]);
});

test('effects of a jump: later ones have those of the last', () => {
  const ids = (hop: number): number[] => hopEffects('1_0_0_2,2|3|4_5', hop).map(({ id }) => id);
  expect([0, 1, 5].map(ids)).toEqual([[1, 2], [3], [4]]);
  expect([readEffects('0'), readEffects('')]).toEqual([[], []]);
});
