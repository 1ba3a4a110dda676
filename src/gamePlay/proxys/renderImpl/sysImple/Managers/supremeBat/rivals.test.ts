import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import supremeBat from './supremeBat.sample';
import { SupremeAsk } from './supremeRules';

const HOUR = 3600;

test('two of a camp meet in its contest, see each other in its ranking, and both have a prize', () => {
  // A Wednesday noon.
  const clock = { now: 1_735_704_000 };
  const start = { like: 60, level: 200, deeds: {} };
  const realm = new Realm({ rules: readRules(), samples: [supremeBat], now: () => clock.now, start });
  const roles = ['甲守', '乙守'].map((name) => realm.accounts.create(name, name) as Role);
  for (const who of roles) who.enter(realm.connect('game', { send: () => {}, close: () => {} }));
  for (const who of roles) who.answer('32.24', { operate: SupremeAsk.SIGN_UP } as never);
  for (const hours of [9, 1]) {
    clock.now += hours * HOUR;
    for (const who of roles) who.pass();
  }
  const [one] = roles;
  const heard = vi.spyOn(one, 'send');
  one.answer('32.24', { operate: SupremeAsk.RANK } as never);
  // biome-ignore lint/suspicious/noExplicitAny: a test looks into messages of every kind.
  const { player } = (heard.mock.calls.at(-1)![1] as any).rankinfo;
  const names = player.map(({ name }: Role) => name);
  expect(roles.map(({ name }) => names.includes(name))).toEqual([true, true]);
  expect(roles.map((who) => postOf(who).of(who).length)).toEqual([1, 1]);
});
