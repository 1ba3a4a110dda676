/*
 * Checks the gate parser and the opening rule together at their exact limits.
 */
import { expect, test } from 'vitest';
import { gateOf, opens } from './tombRules';

test('a chapter opens after the day that its gate names, with all stages before it done', () => {
  const gate = gateOf('1_51|2_13|3_5');
  const reached = { level: 51, day: 6, stars: 13, cleared: 10 };
  expect(opens(gate, reached)).toBe(true);
  // Each change misses one condition by one; day 5 fails because the day must be past 5.
  for (const change of [{ level: 50 }, { day: 5 }, { stars: 12 }, { cleared: 9 }])
    expect(opens(gate, { ...reached, ...change })).toBe(false);
  expect(opens(gateOf(''), { level: 1, day: 1, stars: 0, cleared: 0 })).toBe(true);
});
