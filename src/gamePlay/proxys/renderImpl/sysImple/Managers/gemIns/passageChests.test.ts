import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import { fillTeams } from '#server/contests/teams';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import { PassageAsk } from './gemRules';
import passage from './passage.sample';

const LINE_UP = 18;
const DAY = 86_400;

test('chests of the passage that were earned and not opened come by mail when it changes', () => {
  const clock = { now: 1_735_704_000 };
  const start = { like: 60, level: 200, deeds: {} };
  const realm = new Realm({ rules: readRules(), samples: [passage], now: () => clock.now, start });
  const role = realm.accounts.create('甲守', '甲守') as Role;
  role.enter(realm.connect('game', { send: () => {}, close: () => {} }));
  fillTeams(role, [LINE_UP], [1]);
  const fight = role.fight.bind(role);
  vi.spyOn(role, 'fight').mockImplementation((...terms) => Object.assign(fight(...terms), { win: true }));
  for (let index = 1; index <= 6; index++) {
    role.answer('28.157', { optype: PassageAsk.FIGHT, index } as never);
    role.answer('7.12', {} as never);
  }
  const letters = () => postOf(role).of(role);
  expect(letters()).toEqual([]);
  clock.now += 3 * DAY;
  role.turnDay();
  expect(letters().map(({ items, title }) => [title, items.length > 0])).toEqual([['密道星级宝箱', true]]);
});
