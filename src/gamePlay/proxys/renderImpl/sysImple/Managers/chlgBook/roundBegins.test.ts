import { expect, test, vi } from 'vitest';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import chlgBook from './chlgBook.sample';

const EXP = 701003; // 修为

test('the time for a hidden gate counts from when the book opens, also for who gains many levels at once', () => {
  const clock = { now: 1_735_704_000 };
  const realm = new Realm({ rules: readRules(), samples: [chlgBook], now: () => clock.now });
  const role = realm.accounts.create('甲守', '甲守') as Role;
  const enter = () => role.enter(realm.connect('game', { send: () => {}, close: () => {} }));
  enter();
  clock.now += 3600;
  role.gain(`${EXP}_100000000`);
  expect(role.level).toBeGreaterThan(30);
  const heard = vi.spyOn(role, 'send');
  enter();
  expect(heard.mock.calls.find(([told]) => told === '9.36')?.[1]).toMatchObject({ beginSec: clock.now });
});
