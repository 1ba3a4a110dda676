import { expect, test } from 'vitest';
import type { Answer } from '#game';
import { postOf } from '#sample';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import { CSArenaCmd } from './CSArenaCmd';
import ringArena from './ringArena.sample';

test('whoever leaves before turning a card has it by mail on the next day, once', () => {
  const clock = { now: 1_735_704_000 };
  const start = { like: 60, level: 200, deeds: {} };
  const realm = new Realm({ rules: readRules(), samples: [ringArena], now: () => clock.now, start });
  const role = realm.accounts.create('甲守', '甲守') as Role;
  let robot = 0;
  role.send = (cmd, body) => {
    if (cmd === '31.4') [{ botid: robot = 0 }] = (body as Answer<'31.4'>).targets ?? [];
  };
  const ask = (querytype: number, parm2 = 0) => role.answer('31.3', { querytype, parm2 } as never);
  ask(CSArenaCmd.TYPE_UI);
  ask(CSArenaCmd.TYPE_FIGHT, robot);
  for (let day = 0; day < 2; day++) {
    clock.now += 86_400;
    role.turnDay();
  }
  const letters = postOf(role).of(role);
  // What else was left there comes in the same one.
  expect(letters.filter(({ text }) => text.includes('《跨泽擂台翻牌》'))).toHaveLength(1);
});
