import { expect, test } from 'vitest';
import { GOLD, JADE } from '#src/gamePlay/proxys/logicImpl/types/coins';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';

test('nobody pays for what their client does not show them yet', () => {
  const rules = readRules();
  const log = { fault: () => {}, unknown: () => {} };
  const paidAt = (level: number) => {
    const realm = new Realm({ rules, samples: Object.values(samples), start: { level }, now: () => 1e9, log });
    const role = realm.accounts.create('a', '守钟人') as Role;
    role.gain(`${GOLD}_9000000|${JADE}_90000`);
    const wealth = (): number => role.count(GOLD) + role.count(JADE);
    const asks = {
      divination: () => role.answer('3.65', { opttype: 0, itempos: [], itemids: [] } as never),
      guild: () =>
        role.answer('6.2', { szClanName: '雾里灯', szNotice: '点灯人', levLimit: 0, scoreValLimit: 0 } as never),
      investment: () => role.answer('13.80', { tztype: 1, tzday: 3 } as never),
    };
    return Object.entries(asks).flatMap(([name, ask]) => {
      const before = wealth();
      ask();
      return wealth() < before ? [name] : [];
    });
  };
  expect([paidAt(1), paidAt(200)]).toEqual([[], ['divination', 'guild', 'investment']]);
});
