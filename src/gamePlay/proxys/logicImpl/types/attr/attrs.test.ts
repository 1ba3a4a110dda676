import { expect, test } from 'vitest';
import { getAttrCamp } from './attrCamps';
import { accumAttrs, addAttrs, combineAttrs, splitAsArr, splitAsObj, splitAsPair, subAttr } from './attrLists';
import { getCPByAttrs, toCP } from './combatPower';
import { getCurrAttr, getCurrAttr2 } from './percentages';

type Pair = readonly [type: number, value: number];
const list = (...pairs: Pair[]) => pairs.map(([type, value]) => ({ type, value }));
const pairs = (attrs: readonly { type: number; value: number }[]) => attrs.map(({ type, value }) => [type, value]);

test('texts become lists', () => {
  expect(splitAsPair('2_350|6_500.5')).toEqual([
    { type: 2, value: 350, layout: false },
    { type: 6, value: 500.5, layout: false },
  ]);
  expect(splitAsPair('701001_5', '|', '_', false, null, false, true)).toEqual([
    { dwBaseId: 701001, dwCount: 5, layout: false },
  ]);
  expect(pairs(splitAsPair('9_1|1_1|2_1', '|', '_', true))).toEqual([
    [2, 1],
    [1, 1],
    [9, 1],
  ]);
  expect([splitAsPair('0'), splitAsPair(''), splitAsPair(null)]).toEqual([[], [], []]);
  expect(pairs(splitAsArr('2_10|2_5|1_3'))).toEqual([
    [1, 3],
    [2, 15],
  ]);
  expect([splitAsObj('2_10.7|2_5'), splitAsObj('5_2', '|', '_', true)]).toEqual([{ 2: 15 }, { 2: 5 }]);
});

test('lists are added up', () => {
  const sum = list([1, 5]);
  addAttrs(sum, list([2, 3], [1, 4]));
  expect(pairs(sum)).toEqual([
    [1, 9],
    [2, 3],
  ]);
  expect(pairs(addAttrs(list([1, 5]), list([2, 3], [1, 4]), true))).toEqual([
    [1, 9],
    [2, 3],
  ]);
  const template = list([2, 3]);
  expect(pairs(combineAttrs(template, list([2, 4], [2, 1], [1, 1])))).toEqual([
    [1, 1],
    [2, 8],
  ]);
  expect(pairs(template)).toEqual([[2, 3]]);
  accumAttrs(sum, '2_1|3_2', '|', '_', { color: 'red' });
  expect(sum).toEqual([
    { type: 1, value: 9 },
    { type: 2, value: 4, color: 'red' },
    { type: 3, value: 2, color: 'red' },
  ]);
  expect(pairs(subAttr(list([1, 5]), list([1, 3], [2, 1])))).toEqual([
    [1, 2],
    [2, -1],
  ]);
});

test.each<[what: string, attrs: Pair[], folded: Pair[], withPercents: Pair[]]>([
  [
    'a percentage of its base',
    [
      [1, 1000],
      [6, 1000],
    ],
    [[1, 1100]],
    [
      [1, 1100],
      [6, 1000],
    ],
  ],
  [
    'at least 1',
    [
      [2, 10],
      [4, 1],
    ],
    [[2, 11]],
    [
      [2, 11],
      [4, 1],
    ],
  ],
  [
    'less of it',
    [
      [2, 10],
      [4, -5000],
    ],
    [[2, 5]],
    [
      [2, 5],
      [4, -5000],
    ],
  ],
  ['one without its base', [[4, 100]], [], [[4, 100]]],
])('folds in %s', (_, attrs, folded, withPercents) => {
  const own = list(...attrs);
  expect([pairs(getCurrAttr(own)), pairs(getCurrAttr2(own)), pairs(own)]).toEqual([folded, withPercents, attrs]);
});

test.each<[type: number | string, value: number, power: number, ability?: Record<number, number>]>([
  [2, 100, 200],
  ['27', 10, 96],
  [4, 1000, 0],
  [4, 1000, 200, { 2: 1100, 4: 1000 }],
  [999, 50, 50],
  [62, 500, 0],
])('attribute %s of %d has power %d', (type, value, power, ability) => {
  expect(toCP(type, value, ability)).toBeCloseTo(power);
});

test('power of a list is whole; elements belong to camps', () => {
  expect(getCPByAttrs(list([1, 7], [2, 1]))).toBe(3);
  expect([73, 78, 85, 79, 1].map(getAttrCamp)).toEqual([0, 5, 0, -1, -1]);
});
