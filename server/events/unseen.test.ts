import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { postOf } from '../players/Post';

const DAY = 86_400;
const EVENT = '闯关七日';

test.each([
  [12, false],
  [100, true],
])('who ends an event on level %i has letters about it: %s', (like, knows) => {
  let now = 1_735_700_000;
  const { activity, loopEvents } = samples;
  const realm = new Realm({ rules: readRules(), samples: [activity, loopEvents], now: () => now, start: { like } });
  const role = realm.accounts.create('a', '甲守') as Role;
  for (let day = 0; day < 8; day++) {
    role.did('dailyTrial', 50);
    now += DAY;
    realm.tick();
  }
  const letters = postOf(role).of(role);
  const told = [
    letters.some(({ from }) => from?.includes(EVENT)),
    letters.some(({ text }) => text.includes(`《${EVENT}》`)),
  ];
  expect(told).toEqual([knows, knows]);
});

test.each([1, 3])('who was here on %i of eight days has the gifts of no more', (days) => {
  let now = 1_735_700_000;
  const { activity, newServer } = samples;
  const realm = new Realm({
    rules: readRules(),
    samples: [activity, newServer],
    now: () => now,
    allEvents: false,
    start: { like: 1 },
  });
  const role = realm.accounts.create('a', '甲守') as Role;
  for (let day = 1; day <= 8; day++) {
    if (day <= days) role.did('login');
    now += DAY;
    realm.tick();
  }
  const gifts = postOf(role)
    .of(role)
    .filter(({ from }) => from?.includes('八日登录'))
    .flatMap(({ items }) => items);
  // Two other things lie there each day.
  expect(gifts).toHaveLength(2 * days);
});
