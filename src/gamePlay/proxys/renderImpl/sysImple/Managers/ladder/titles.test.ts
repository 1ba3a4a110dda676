import { expect, test, vi } from 'vitest';
import type { Answer } from '#game';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import ladder from './ladder.sample';
import { LadderQuery, SEASON } from './ladderRules';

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

test('who beats somebody on the ladder stands at their rank', () => {
  const start = { like: 60, level: 200, deeds: {} };
  const realm = new Realm({ rules: readRules(), samples: [ladder], now: () => 1_735_704_000, start });
  const role = realm.accounts.create('甲守', '甲守') as Role;
  const heard = vi.spyOn(role, 'send');
  const battle = role.battle.bind(role);
  role.battle = (terms) => ({ ...battle(terms), win: true });
  const ask = (querytype: number, parm1 = 0, parm2 = 0) => role.answer('31.20', { querytype, parm1, parm2 } as never);
  // biome-ignore lint/suspicious/noExplicitAny: a test looks into messages of every kind.
  const page = (): any => heard.mock.calls.findLast(([cmd]) => cmd === '31.21')?.[1];
  ask(LadderQuery.QT_UI);
  for (let i = 0; i < 2; i++) {
    const { botid, rank } = page().targets[0].basemsg;
    ask(LadderQuery.QT_FIGHT, rank, botid);
    expect(page().myrank).toBe(rank);
  }
  // Whoever has come close to the top meets all who are left, and the last of them.
  const { order } = role.shared<{ order: Role[] }>('ladder', () => ({ order: [] }));
  for (const place of [3, 1]) {
    order.splice(order.indexOf(role), 1);
    order.splice(place, 0, role);
    ask(LadderQuery.QT_REFRESH);
    const shown = heard.mock.calls.findLast(([cmd]) => cmd === '31.26')?.[1] as Answer<'31.26'> | undefined;
    expect(shown?.targets).toHaveLength(place);
  }
});
