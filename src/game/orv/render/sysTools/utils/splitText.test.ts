/*
 * Checks which values count as empty and how delimited texts become numbers or named fields.
 */
import { expect, it } from 'vitest';
import { isEmpty } from './isEmpty';
import { splitAsInt, splitAsInts, splitAsObject } from './splitText';

it.each([
  [true, [0, '', '0', '0_0', '_', ' ', '00', false, null, undefined, [], {}, [0, '0', ''], new Map(), new Set()]],
  [false, [1, Number.NaN, true, 'a', '0_1', [1], ['a'], { a: 0 }, new Set([0])]],
])('isEmpty is %s', (empty, values) => {
  // The filter keeps the values that were judged wrongly, so a failure lists them.
  expect(values.filter((value) => isEmpty(value) !== empty)).toEqual([]);
});

it('reads costs and records', () => {
  expect(splitAsInts('701001_500|701002_20')).toEqual([
    [701001, 500],
    [701002, 20],
  ]);
  // An empty text gives no entry at all, not [0]; a number is turned into text first, so 12 gives
  // [12].
  expect([splitAsInts(''), splitAsInt(''), splitAsInt(12)]).toEqual([[], [], [12]]);
  expect(splitAsObject('101_3_1_50|102_1_0')).toEqual([
    { id: '101', lv: '3', oneself: '1', weight: '50' },
    { id: '102', lv: '1', oneself: '0', weight: undefined },
  ]);
  expect(splitAsObject('1_2', ['a', 'b'], '|', '_', true)).toEqual([{ a: 1, b: 2 }]);
  expect(splitAsObject('')).toEqual([]);
});
