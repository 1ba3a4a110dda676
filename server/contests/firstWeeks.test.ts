import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { World } from '../game/World';
import { readRules } from '../host/readSources';

const rules = readRules();
const HOUR = 3600;
const DAY = 24 * HOUR;
/** A Monday morning by the server's clock. */
const MONDAY = Date.UTC(2026, 0, 5, 2) / 1000;

// Contests that are still closed to players go on all the same, and need enough people.
test.each([2, 5])('a server that opens %i days after a Monday gets through its first weeks', (days) => {
  const clock = { now: MONDAY + days * DAY };
  const faults = new Set<string>();
  const fault = (what: string, error: unknown) => faults.add(`${what} ${error instanceof Error ? error.stack : error}`);
  const log = { fault, unknown: () => {} };
  const world = new World({ rules, samples: Object.values(samples), now: () => clock.now, opensToday: true, log });
  const [realm] = world.realms;
  const role = realm.accounts.create('甲守', '甲守');
  if (typeof role === 'number') throw new Error(`No role: ${role}`);
  role.enter(realm.connect('game', { send: () => {}, close: () => {} }));
  for (let hour = 0; hour < 17 * 24; hour += 3) {
    clock.now += 3 * HOUR;
    world.tick();
  }
  expect([...faults]).toEqual([]);
});
