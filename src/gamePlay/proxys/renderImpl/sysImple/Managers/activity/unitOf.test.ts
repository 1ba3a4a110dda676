/*
 * Checks which unit is read from a goal's words, with or without colour marks and tags.
 */
import { expect, test } from 'vitest';
import { unitOf } from './unitOf';

// "登录100天" with a need of 10 gives nothing: another digit follows the 10.
test.each([
  ['鸣钟10次', 10, '次'],
  ['开石10块，掌柜认得你了', 10, '块'],
  ['{c:#5b4a3c 今日累计充值}{c:#147558 98元}', 98, '元'],
  ['走过{c:147558 10}座城，鞋底该补了', 10, '座'],
  ['累计消耗4000鸣玉', 4000, '鸣玉'],
  ['登录100天', 10, ''],
  ['三人成伙', 3, '人'],
  ['评论两篇帖子，夸人不必押韵', 2, '篇'],
  ['合泽积分达到100', 100, '分'],
  ["<span style='color:#242424'>活跃达到</span><span>2</span><span>级</span>", 2, '级'],
])('what is missing of "%s" is counted as the goal counts', (text, need, unit) => {
  expect(unitOf(text, need)).toBe(unit);
});
