/*
 * Checks the rules on hand-made pages and lists, without panels or a player. one() fills in only a
 * few fields and casts the result, so a rule that comes to read another field needs it added
 * there.
 */
import { expect, test } from '#test';
import type { GraphTpl } from './GraphTpl';
import { activeSkills, superfluous, totalLevel } from './graphRules';
import type { Inscription } from './Inscription';

const one = (onlyId: number, tpl: Partial<GraphTpl>) =>
  ({ onlyId, tpl: { type: 1, subType: 1, lev: 1, takeNum: 1, skill: '', ...tpl } }) as Inscription;
const page = (cells: Readonly<Record<number, Inscription>>) => Array.from({ length: 25 }, (_, i) => cells[i] ?? null);
const all = { isOpen: () => true, level: 4, hasStar: false };

test('skills count from a level that earlier cells without a skill must reach', () => {
  const skill = one(9, { type: 4, skill: '7_2' });
  const level = one(1, { lev: 4 });
  const active = (cells: Readonly<Record<number, Inscription>>, conditions = {}) =>
    activeSkills(page(cells), { ...all, ...conditions }).length;
  expect(active({ 0: level, 12: skill })).toBe(1);
  // The centre is reached before cell 13, when the total is still 0.
  expect(active({ 12: skill, 13: level })).toBe(0);
  expect(active({ 0: level, 12: skill }, { isOpen: (cell: number) => cell !== 0 })).toBe(0);
  // Cell 23 goes by the star alone, whatever the level.
  expect(active({ 0: level, 23: skill })).toBe(0);
  expect(active({ 23: skill }, { hasStar: true })).toBe(1);
  // The level on the panel is the one that decides.
  expect(totalLevel(page({ 0: level, 12: skill, 13: level, 22: level }))).toBe(4);
});

test('of each variant the best stay, and of equal ones those that are worn', () => {
  const ids = (list: readonly Inscription[], worn: readonly number[] = []) =>
    superfluous(list, ({ onlyId }) => worn.includes(Number(onlyId)), 2).map(({ onlyId }) => onlyId);
  // Kind 1 goes by its takeNum of 1, not by the 2 passed in, so only the level 3 piece stays.
  expect(ids([one(1, {}), one(2, { lev: 3 }), one(3, {})])).toEqual([1, 3]);
  expect(ids([one(1, {}), one(2, {}), one(3, {})], [3])).toEqual([1, 2]);
  expect(ids([one(1, {}), one(2, { subType: 2 })])).toEqual([]);
  // Kind 4 goes by the 2: pieces 4 and 3 stay, 2 and 1 are left over, and 1 is spared because it
  // is worn.
  expect(
    ids(
      [1, 2, 3, 4].map((id) => one(id, { type: 4, lev: id })),
      [1],
    ),
  ).toEqual([2]);
});
