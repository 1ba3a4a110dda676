import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { contestField } from './Contest';

const ARENA = 3;
const rules = readRules();

// What players have besides their power must not make all robots easy prey, and nobody may outgrow them soon.
test.each([40, 60, 80, 100])('a player of level %i has opponents in the arena, weaker and stronger ones', (level) => {
  const log = { fault: (what: string, error: unknown) => expect.fail(`${what} ${error}`), unknown: () => {} };
  const realm = new Realm({ rules, samples: Object.values(samples), start: { level }, log });
  const player = realm.accounts.create('a', '守钟人') as Role;
  const lead = ({ power }: Pick<Role, 'power'>): number => power / player.power;
  const weaker = realm.robots.filter((robot) => lead(robot) < 0.8).slice(0, 10);
  const stronger = realm.robots.filter((robot) => lead(robot) > 1.4).slice(-10);
  expect(Math.min(weaker.length, stronger.length)).toBeGreaterThanOrEqual(5);
  const [easy, hard] = [weaker, stronger].map(
    (robots) =>
      robots.filter((against) => player.battle({ insid: contestField(ARENA), against }).win).length / robots.length,
  );
  expect(easy).toBeGreaterThanOrEqual(0.7);
  expect(hard).toBeLessThanOrEqual(0.6);
});
