import { expect, test, vi } from 'vitest';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import peach from './peach.sample';

const DAY = 86_400;
const PEACHES = 5;

test('the garden goes on when its last tree was picked', () => {
  const clock = { now: 1_735_704_000 };
  const rules = readRules();
  const start = { like: 60, level: 200, deeds: {} };
  const realm = new Realm({ rules, samples: [peach], now: () => clock.now, start });
  const role = realm.accounts.create('甲守', '甲守') as Role;
  const win = role.battle.bind(role);
  vi.spyOn(role, 'battle').mockImplementation((terms) => {
    const outcome = win(terms);
    return { ...outcome, win: true, record: { ...outcome.record, win: true } };
  });
  const heard = vi.spyOn(role, 'send');
  // biome-ignore lint/suspicious/noExplicitAny: a test looks into messages of every kind.
  const garden = (): any => heard.mock.calls.findLast(([cmd]) => cmd === '7.26')?.[1];
  const trees = role.table('mydb_pantaoyuan_tbl').length / PEACHES;
  const picked = Array.from({ length: trees + 2 }, () => {
    clock.now += DAY;
    role.turnDay();
    for (let i = 0; i < PEACHES; i++) {
      const { peachindex, treeindex } = garden();
      role.answer('7.24', { treeindex, peachindex } as never);
      role.answer('7.12', {} as never);
    }
    return garden().daygotpeachcount;
  });
  expect(picked.slice(-2)).toEqual([PEACHES, PEACHES]);
  expect(garden().treeindex).toBe(trees);
});
