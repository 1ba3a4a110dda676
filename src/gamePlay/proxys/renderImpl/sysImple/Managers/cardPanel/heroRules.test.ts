/*
 * Checks the pure rules of raising a hero: how many levels can be paid for, whether a stock covers
 * the costs of a star, and which state each step of a talent has. No panel is opened: each test
 * passes the rule small functions or plain objects in place of the player's data. The helpers
 * `up`, `covers` and `states` fill in what a case leaves out, so that an expectation shows just
 * the values it turns on.
 */
import { expect, test } from '#test';
import { TalentState } from './CardSkillTipCell';
import { affordableLevels } from './levelRules';
import type { Candidate, Stock } from './starRules';
import { coversCosts } from './starRules';
import { talentEntries } from './talentEntries';

test('counts the levels that both currencies, the cap and the table allow, five at most', () => {
  // A flat price of 10 and 1 for each level. The table ends at 30, so any level above gives
  // undefined.
  const costs = (level: number) =>
    level > 30
      ? undefined
      : [
          { type: 8, value: 10 },
          { type: 1, value: 1 },
        ];
  // A null result, which means that not even one level is possible, is read as 0.
  const up = (level: number, cap: number, exp: number, gold: number) =>
    affordableLevels(level, cap, costs, (type) => (type === 8 ? exp : gold))?.time ?? 0;
  // Three levels cost 30 of 35; a fourth would need 40.
  expect(up(1, 60, 35, 99)).toBe(3);
  expect(up(1, 60, 999, 2)).toBe(2);
  expect(up(1, 60, 999, 999)).toBe(5);
  // The cap would allow level 60, but the table has no costs for it.
  expect(up(59, 60, 999, 999)).toBe(0);
  // Level 20 is the cap itself and still counts; 21 is beyond it.
  expect(up(19, 20, 999, 999)).toBe(1);
  // Levels 29 and 30 have costs, 31 has none, so the table stops it before the five are reached.
  expect(up(28, 60, 999, 999)).toBe(2);
  expect(up(1, 60, 9, 999)).toBe(0);
});

test('each hero and each item pays one place of a star', () => {
  const hero = (id: number, camp = 0, star = 5): Candidate => ({ id, camp, star });
  const covers = (
    heroes: Candidate[],
    items: Record<number, number>,
    costs: Partial<Parameters<typeof coversCosts>[0]>,
  ) =>
    coversCosts({ heroes: [], camps: [], items: [], ...costs }, {
      heroes,
      crystal: true,
      campsFor: (camp) => [camp],
      // Writes all three arguments into one item id: type 1, camp 0 and star 5 give 105, the item
      // that the cases below stock.
      standIn: (camp, star, type) => type * 100 + camp * 10 + star,
      count: (item) => items[item] ?? 0,
    } satisfies Stock);
  const slot = (id: number, count: number) => ({ id, camp: 0, star: 5, name: '', count });
  const any = (camp: number, count: number) => ({ camp, star: 5, count });
  // Hero 1 fits both places but is used up by the first, so the camp place stays empty.
  expect(covers([hero(1)], {}, { heroes: [slot(1, 1)], camps: [any(0, 1)] })).toBe(false);
  expect(covers([hero(1), hero(2)], {}, { heroes: [slot(1, 1)], camps: [any(0, 1)] })).toBe(true);
  // The first place takes two of three items, so the second lacks one.
  expect(covers([], { 105: 3 }, { heroes: [slot(1, 2), slot(2, 2)] })).toBe(false);
  expect(covers([], { 105: 4 }, { heroes: [slot(1, 2), slot(2, 2)] })).toBe(true);
  // Camp -1 takes a hero of camp 3, while camp 0 in the next case does not.
  expect(covers([hero(7, 3)], {}, { camps: [any(-1, 1)] })).toBe(true);
  expect(covers([hero(7, 3)], {}, { camps: [any(0, 1)] })).toBe(false);
  expect(covers([], { 9: 4 }, { items: [[9, 5]] })).toBe(false);
  // Two of item 9 and three of item 8 add up to the five asked for, whichever of them they are.
  expect(covers([], { 9: 2, 8: 3 }, { anyOf: [8, 9], anyCount: 5 })).toBe(true);
});

test('a talent is as far as the stars and the rank of its hero', () => {
  // Star 6 has the same talent level as star 5, so it adds no entry of its own: the result lists
  // 5, 7 and 9.
  const levels: Record<number, number> = { 5: 1, 6: 1, 7: 2, 9: 3 };
  const forms = Object.keys(levels).map((star) => ({
    id: Number(star),
    star: Number(star),
    name: '绛晚',
    showSkills: '1_1_0|2_1_0|3_1_0|4_1_3',
  }));
  const baseInfo = { effDesc: '', name: '', showBuff: '' };
  const cardOf = (id: number) => ({ showSkills: [{}, {}, {}, { baseInfo, dwLevel: levels[id] }] });
  const states = (star: number, Insqua: number) =>
    talentEntries(forms as never, star, { Insqua }, cardOf as never).map((entry) => [entry.star, entry.state]);
  const { LOCKED, NOW, REACHED } = TalentState;
  expect(states(7, 3)).toEqual([
    [5, REACHED],
    [7, NOW],
    [9, LOCKED],
  ]);
  // Insqua 2 instead of 3 locks even the steps whose stars are reached.
  expect(states(7, 2).map(([, state]) => state)).toEqual([LOCKED, LOCKED, LOCKED]);
});
