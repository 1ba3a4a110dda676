import { expect, test } from 'vitest';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import ladder from './ladder.sample';
import { SEASON } from './ladderRules';

const DAY = 86_400;

test('the first three of a season have a title, and others none', () => {
  const clock = { now: 1_735_704_000 };
  const start = { like: 60, level: 200, deeds: {} };
  const realm = new Realm({ rules: readRules(), samples: [ladder], now: () => clock.now, start });
  const roles = ['甲守', '乙守', '丙守', '丁守'].map((name) => realm.accounts.create(name, name) as Role);
  for (const who of roles) who.enter(realm.connect('game', { send: () => {}, close: () => {} }));
  const { order } = roles[0].shared<{ order: Role[] }>('ladder', () => ({ order: [] }));
  order.unshift(...roles);
  clock.now += SEASON * DAY;
  for (const who of roles) who.turnDay();
  const titles = roles.map((who) => [1, 2, 3, 4].filter((title) => who.done(`title${title}`)));
  expect(titles).toEqual([[1], [2], [3], []]);
});
