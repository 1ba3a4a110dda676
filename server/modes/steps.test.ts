import { expect, test } from 'vitest';
import { chance } from '#test/chance';
import { grownArmies } from '../battle/grownArmies';
import { readRules } from '../host/readSources';

const { fights } = readRules();
const BOUTS = 5;

/** Of a hundred battles with a team of a day, those that it wins. */
function winsOn(day: number, insid: number): number {
  const luck = Math.random;
  Math.random = chance(insid);
  const battles = grownArmies(day).flatMap((army) => Array.from({ length: BOUTS }, () => fights.fight(insid, army)));
  Math.random = luck;
  return Math.round((100 * battles.filter(({ record }) => record.win).length) / battles.length);
}

/** The first step of each, one for the fourth week, and one for the ninth. */
const modes: readonly (readonly [name: string, first: number, later: number, last: number])[] = [
  ['炼狱塔', 65220001, 65220120, 65220179],
  ['无尽试炼', 65254001, 65254174, 65254197],
  ['英雄远行', 66704025, 66704048, 66704070],
  ['剑冢', 65252001, 65252066, 65252088],
  ['渊廊', 65258001, 65258165, 65258265],
  ['堤城悬赏', 65240001, 65240098, 65240118],
  ['密道', 65244241, 65244289, 65244331],
  ['阵营塔', 65224001, 65224024, 65224041],
  ['山海行', 66718001, 66718022, 66718028],
];

test.each(modes)('%s has steps for sixty days', (_, first, later, last) => {
  const wins = [winsOn(2, first), winsOn(7, later), winsOn(42, later), winsOn(21, last), winsOn(80, last)];
  expect(wins.map((share) => share >= 50)).toEqual([true, false, true, false, true]);
});

/** What people meet later, and the day on which those who play every day had the team of somebody who only grows heroes by then. */
const beginnings: readonly (readonly [what: string, insid: number, day: number])[] = [
  ['山海行', 66718001, 1],
  ['渊廊', 65258001, 1],
  ['过关斩将, fifth round', 65246029, 2],
  ['过关斩将, last round', 65246050, 7],
  ['蟠桃园 on the fortieth day', 65226200, 7],
];

test.each(beginnings)('%s begins easily enough for ordinary players', (_, insid, day) => {
  expect(winsOn(day, insid)).toBeGreaterThan(75);
});
