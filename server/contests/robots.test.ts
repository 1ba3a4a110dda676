import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import type { Person } from '../sample';
import { contestField } from './Contest';

const ARENA = 3;
const rules = readRules();

function newcomer(level: number): { realm: Realm; player: Role } {
  const log = { fault: (what: string, error: unknown) => expect.fail(`${what} ${error}`), unknown: () => {} };
  const realm = new Realm({ rules, samples: Object.values(samples), start: { level }, log });
  return { realm, player: realm.accounts.create('a', '守钟人') as Role };
}

const winsOf = (player: Role, robots: readonly Person[]): number =>
  robots.filter((against) => player.battle({ insid: contestField(ARENA), against }).win).length / robots.length;

// What players have besides their power must not make all robots easy prey, and nobody may outgrow them soon.
test.each([40, 60, 80, 100])('a player of level %i has opponents in the arena, weaker and stronger ones', (level) => {
  const { player, realm } = newcomer(level);
  const lead = ({ power }: Pick<Role, 'power'>): number => power / player.power;
  const weaker = realm.robots.filter((robot) => lead(robot) < 0.8).slice(0, 10);
  const stronger = realm.robots.filter((robot) => lead(robot) > 1.4).slice(-10);
  expect(Math.min(weaker.length, stronger.length)).toBeGreaterThanOrEqual(5);
  const [easy, hard] = [weaker, stronger].map((robots) => winsOf(player, robots));
  expect(easy).toBeGreaterThanOrEqual(0.7);
  expect(hard).toBeLessThanOrEqual(0.6);
});

test.each([30, 60, 100, 150])('robots with the power of a player of level %i win about every other fight', (level) => {
  const { player, realm } = newcomer(level);
  const awayFrom = ({ power }: Person): number => Math.abs(power - player.power);
  const alike = [...realm.robots].sort((a, b) => awayFrom(a) - awayFrom(b)).slice(0, 20);
  const equals = Array.from({ length: 5 }, () => alike.map((robot) => ({ ...robot, power: player.power }))).flat();
  const won = winsOf(player, equals);
  expect(Math.abs(won - 0.5), `${won} won`).toBeLessThan(0.25);
});
