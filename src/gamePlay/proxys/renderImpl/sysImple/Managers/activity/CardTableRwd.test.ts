import { expect, test } from '#test';
import { filled } from './CardTableRwd';

test('the bar of draws fills half a cell before the first target, then one to each', () => {
  const cases = [
    [0, 5, 0.25],
    [1, 20, 1],
    [2, 45, 2],
    [3, 60, 3],
  ];
  const targets = (reached: number) =>
    [10, 30, 60].map((count, i) => ({ dwBaseId: 1, dwCount: 1, count, canGet: i < reached, hasGet: false }));
  expect(cases.map(([reached, count]) => filled(targets(reached), count))).toEqual(cases.map(([, , cells]) => cells));
});
