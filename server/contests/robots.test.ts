/*
 * Measures whether robots are fit opponents, by real battles and by comparing power. The rules are
 * read once for the whole file, while each battle test builds a realm with a player of the wanted
 * start. The tests ask for weaker and stronger robots at several levels, for equals on given days,
 * and for results that agree with the ratio of power.
 */
import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import type { RealmOptions } from '../game/Realm';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { highestOn } from '../game/robots';
import { readRules } from '../host/readSources';
import type { Person } from '../Player';
import { contestField } from './Contest';

const ARENA = 3;
const rules = readRules();

function newcomer(start: RealmOptions['start']): { realm: Realm; player: Role } {
  // A fault inside the realm fails the test at once instead of only being logged.
  const log = { fault: (what: string, error: unknown) => expect.fail(`${what} ${error}`), unknown: () => {} };
  const realm = new Realm({ rules, samples: Object.values(samples), start, log });
  return { realm, player: realm.accounts.create('a', '守钟人') as Role };
}

/**
 * The share of battles won, from 0 to 1: 7 wins against 10 robots give 0.7. An empty list would
 * give NaN.
 */
const winsOf = (player: Role, robots: readonly Person[]): number =>
  robots.filter((against) => player.battle({ insid: contestField(ARENA), against }).win).length / robots.length;

// What players have besides their power must not make all robots easy prey, and nobody may outgrow them soon.
test.each([40, 60, 80, 100])('a player of level %i has opponents in the arena, weaker and stronger ones', (level) => {
  const { player, realm } = newcomer({ level });
  const robots = rules.robotsOn(realm.zone.id);
  const lead = ({ power }: Pick<Role, 'power'>): number => power / player.power;
  const weaker = robots.filter((robot) => lead(robot) < 0.8).slice(0, 10);
  const stronger = robots.filter((robot) => lead(robot) > 1.4).slice(-10);
  // At least five on either side, so that the shares below don't rest on one or two battles.
  expect(Math.min(weaker.length, stronger.length)).toBeGreaterThanOrEqual(5);
  const [easy, hard] = [weaker, stronger].map((some) => winsOf(player, some));
  expect(easy).toBeGreaterThanOrEqual(0.7);
  expect(hard).toBeLessThanOrEqual(0.6);
});

// By what `npm run life` measures of somebody who plays every day and pays nothing.
test.each([
  [1, 135_000],
  [2, 180_000],
  [7, 325_000],
  [14, 520_000],
  [28, 750_000],
  [42, 1_000_000],
  [60, 1_300_000],
])('a keen player meets equals on day %i', (day, power) => {
  // Robots above the highest level of that day are left out, as if they weren't there yet.
  const present = rules.robotsOn(1).filter(({ level }) => level <= highestOn(day));
  // Within 15 percent either way: for 135,000 that is from 114,750 to 155,250.
  const equals = present.filter((robot) => Math.abs(robot.power / power - 1) <= 0.15);
  expect(equals.length).toBeGreaterThanOrEqual(3);
  if (day > 1) expect(present[0].power).toBeGreaterThan(power);
});

/** They have neither gear nor relics, nor the arts of better stars. */
const FIRST_HEROES = [200204, 301404, 100404, 100105, 600105, 400504].map((form) => [form, 30] as const);

// What the words before a fight promise, whoever the player is.
test.each([{ level: 25, like: 1, heroes: FIRST_HEROES }, ...[30, 60, 100, 150].map((level) => ({ level }))])(
  'power tells players of level $level how a fight against robots ends',
  (start) => {
    const { player, realm } = newcomer(start);
    const awayFrom = ({ power }: Person): number => Math.abs(power - player.power);
    // Sorted as a copy, because sort would reorder the realm's own robots. The twenty nearest in
    // power remain.
    const alike = [...realm.robots].sort((a, b) => awayFrom(a) - awayFrom(b)).slice(0, 20);
    // Only the power is replaced, so heroes and level stay those of a robot near the player.
    const wonAgainst = (share: number): number =>
      winsOf(
        player,
        alike.map((robot) => ({ ...robot, power: share * player.power })),
      );
    // The even match is fought three times over and averaged, as single rounds of twenty battles
    // scatter more.
    const [sure, hopeless, ...others] = [0.6, 1.5, 1, 1, 1].map(wonAgainst);
    const even = others.reduce((sum, won) => sum + won, 0) / others.length;
    expect(sure, `${sure} won when sure`).toBeGreaterThanOrEqual(0.8);
    expect(Math.abs(even - 0.5), `${even} won when even`).toBeLessThan(0.3);
    expect(hopeless, `${hopeless} won when weaker`).toBeLessThanOrEqual(0.2);
  },
);
