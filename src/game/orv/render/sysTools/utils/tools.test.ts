/*
 * Checks helpers for bit flags, angles, keyed lists and deep copies, mainly at their edges: flags
 * above the 32 bits of the bitwise operators, angles on a border and objects that contain
 * themselves.
 */
import { describe, expect, it } from 'vitest';
import { BitTools } from './BitTools';
import { deepClone, isAllSameValue } from './copyDeep';
import { addOrUpdateItem } from './lists';
import { MyMath } from './MyMath';

describe('flags', () => {
  it('reads the first 32 and those above', () => {
    const words = [
      [5, 0],
      [5, 1],
      [2 ** 40, 40],
      [2 ** 40, 41],
      [-1, 31],
      [-1, 32],
    ];
    // The sign of -1 fills the first 32 flags only: index 31 reads 1, index 32 reads 0.
    expect(words.map(([num, index]) => BitTools.getBit(num, index))).toEqual([1, 0, 1, 0, 1, 0]);
    expect([BitTools.getOneNum(7), BitTools.getOneNum(-1), BitTools.getCount(0), BitTools.getCount(9)]).toEqual([
      3, 32, 0, 4,
    ]);
    expect([BitTools.isIndexSet(2 ** 32, 32), BitTools.isSet(6, 3)]).toEqual([false, true]);
  });

  // Flag 31 alone gives a negative number, but once a higher flag is set the low word counts as
  // positive: 2 ** 33 + 2 ** 31.
  it.each([
    [0, 3, 1, 8],
    [8, 3, 0, 0],
    [8, 3, 1, 8],
    [0, 33, 1, 2 ** 33],
    [2 ** 33, 33, 0, 0],
    [2 ** 33, 3, 1, 2 ** 33 + 8],
    [0, 31, 1, -(2 ** 31)],
    [-(2 ** 31), 31, 0, 0],
    [-(2 ** 31), 33, 1, 2 ** 33 + 2 ** 31],
  ] as const)('%d with flag %d as %d is %d', (num, index, bit, result) => {
    expect(BitTools.setBit(num, index, bit)).toBe(result);
  });
});

it('finds the direction of an angle', () => {
  // A border angle belongs to the direction before it: 15 is still 2, 16 is 3. Direction 6 spans
  // the jump from 180 to -180.
  const angles = [-180, -165, -164, -105, -104, -75, -74.9, -15, -14, 15, 16, 75, 76, 105, 106, 165, 166, 180];
  expect(angles.map(MyMath.getDirByAngle)).toEqual([6, 6, 7, 7, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6]);
  // The exact angle is about 42 degrees and snaps to 45.
  expect(MyMath.getSimilarAngleByTwoPoint({ x: 0, y: 0 }, { x: 10, y: 9 })).toBe(45);
});

it('replaces the entry with the same key in its place', () => {
  const list = [
    { id: 1, n: 1 },
    { id: 2, n: 1 },
  ];
  expect([addOrUpdateItem(list, { id: 1, n: 5 }, 'id'), addOrUpdateItem(list, { id: 3, n: 5 }, 'id')]).toEqual([
    false,
    true,
  ]);
  // Each entry becomes one number, so 15 in front shows that the replaced entry kept its place.
  expect(list.map(({ id, n }) => id * 10 + n)).toEqual([15, 21, 35]);
});

it('copies classes, maps and rings', () => {
  class Plan {
    heroes = new Map([[1, { level: 3 }]]);
    /**
     * A copy that did not remember what it had already visited would never end here.
     */
    self: unknown = this;
  }
  const plan = new Plan();
  const copy = deepClone(plan);
  expect(copy).toBeInstanceOf(Plan);
  expect(copy.self).toBe(copy);
  copy.heroes.get(1)!.level = 9;
  expect(plan.heroes.get(1)!.level).toBe(3);
  expect([isAllSameValue([1, { a: 2 }], [1, { a: 2 }]), isAllSameValue({ a: 1 }, { b: 1 })]).toEqual([true, false]);
});
