import { expect, test } from 'vitest';
import type { Recruit } from './lineUpRules';
import { strongest } from './lineUpRules';

const hero = (OnlyID: number, Cp: number, more: Partial<Recruit> = {}): Recruit => ({
  OnlyID,
  Cp,
  Sign: OnlyID,
  job: 1,
  linkOnlyId: 0,
  ...more,
});
const picked = (heroes: readonly Recruit[], most = 6) => strongest(heroes, most).map(({ OnlyID }) => OnlyID);

test('takes the strongest: one of a kind, no linked pair, guards first', () => {
  const guard = hero(3, 10, { job: 0 });
  expect(picked([guard, hero(1, 30), hero(2, 20)])).toEqual([3, 1, 2]);
  expect(picked([hero(1, 30, { Sign: 9 }), hero(2, 20, { Sign: 9 }), guard], 2)).toEqual([3, 1]);
  expect(picked([hero(1, 30), hero(2, 20, { linkOnlyId: 1 }), hero(4, 5)])).toEqual([1, 4]);
  expect(picked([hero(1, 30, { linkOnlyId: 2 }), hero(2, 20), hero(4, 5)])).toEqual([1, 4]);
});
