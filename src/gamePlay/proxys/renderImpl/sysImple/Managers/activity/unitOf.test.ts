import { expect, test } from 'vitest';
import { unitOf } from './unitOf';

test.each([
  ['鸣钟10次', 10, '次'],
  ['开石10块，掌柜认得你了', 10, '块'],
  ['{c:#5b4a3c 今日累计充值}{c:#147558 98元}', 98, '元'],
  ['走过{c:147558 10}座城，鞋底该补了', 10, '座'],
  ['累计消耗4000鸣玉', 4000, '鸣玉'],
  ['登录100天', 10, ''],
  ['三人成伙', 3, ''],
])('what is missing of "%s" is counted as the goal counts', (text, need, unit) => {
  expect(unitOf(text, need)).toBe(unit);
});
