/*
 * Runs getDesc over a table of types and conditions and compares the texts as one array, in the
 * order of the cases.
 */
import { expect, test } from '#test';
import { VideoOperType } from './VideoOperType';

test('names the categories of stored battles and their conditions', (game) => {
  game.wait(0);
  // Type 4 has no category, so even "0" gives an empty text; type 16 answers 全部 whatever the
  // condition.
  const cases: readonly [type: number, desc: string, con: boolean, text: string][] = [
    [-1, '0', false, ''],
    [-1, '0', true, '全部'],
    [-1, '5', true, ''],
    [2, '', false, '论剑台'],
    [2, '10_20', true, '第10-20名'],
    [2, '50', true, '第50名以后'],
    [9, '1', true, '总决赛'],
    [9, '2', true, '巅峰赛'],
    [9, '3', true, ''],
    [16, '7', false, '云梯'],
    [16, '7', true, '全部'],
    [18, '50', true, '50级以下'],
    [4, '0', true, ''],
  ];
  expect(cases.map(([type, desc, con]) => VideoOperType.getDesc(type, desc, con))).toEqual(cases.map((one) => one[3]));
});
