import { expect, test } from 'vitest';
import { dayTiers, gateOf, opens } from './tombRules';

const tiers = [{ starLevel: 10 }, { starLevel: 30 }, { starLevel: 60 }];
const shown = (stars: number, claimed: number) =>
  dayTiers(tiers, stars, claimed).map(({ cot, tpl }) => [tpl.starLevel, cot]);

test('a day gives the highest tier that the stars reach, once', () => {
  expect(shown(5, 0)).toEqual([
    [10, 0],
    [30, 0],
    [60, 0],
  ]);
  expect(shown(45, 0)).toEqual([
    [30, 2],
    [60, 0],
  ]);
  // Claimed before more stars were won.
  expect(shown(45, 0b10)).toEqual([
    [30, 1],
    [60, 0],
  ]);
});

test('a chapter opens after the day that its gate names, with all stages before it done', () => {
  const gate = gateOf('1_51|2_13|3_5');
  const reached = { level: 51, day: 6, stars: 13, cleared: 10 };
  expect(opens(gate, reached)).toBe(true);
  for (const change of [{ level: 50 }, { day: 5 }, { stars: 12 }, { cleared: 9 }])
    expect(opens(gate, { ...reached, ...change })).toBe(false);
  expect(opens(gateOf(''), { level: 1, day: 1, stars: 0, cleared: 0 })).toBe(true);
});
