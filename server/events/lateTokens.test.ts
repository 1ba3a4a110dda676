import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { postOf } from '../players/Post';
import { Events } from './Events';

const DAY = 86_400;

test.each([
  [673200, 49, 116],
  [673400, 75, 209],
])('tokens %i that a letter brings after their shelf has closed become gold, too', (token, type, subType) => {
  let now = 1_735_700_000;
  const { activity, luckyNianMonster, nianMonster } = samples;
  const realm = new Realm({
    rules: readRules(),
    samples: [activity, luckyNianMonster, nianMonster],
    now: () => now,
    allEvents: false,
    start: { like: 100 },
  });
  const role = realm.accounts.create('a', '甲守') as Role;
  const next = (): void => {
    now += DAY;
    realm.tick();
  };
  const shelf = Events.of(role).get(type, subType);
  while (!shelf.id) next();
  role.gain(`${token}_5`);
  next();
  expect(role.count(token)).toBe(5);
  while (shelf.id) next();
  role.gain(`${token}_7`);
  next();
  const gold = postOf(role)
    .of(role)
    .filter(({ title }) => title.endsWith('换灵贝'))
    .flatMap(({ items }) => items.map(({ itemcount }) => Number(itemcount)));
  expect([role.count(token), gold]).toEqual([0, [250, 350]]);
});
