import { expect, test } from 'vitest';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import { War } from './War';

test('players who come one after the other fight for all three camps', () => {
  const realm = new Realm({ rules: readRules(), samples: [], now: () => 1_735_704_000, start: { level: 30 } });
  const players = ['甲守', '乙守', '丙守'].map((name) => realm.accounts.create(name, name) as Role);
  const war = War.of(players[0]);
  expect(players.map((player) => war.campOf(player)).sort()).toEqual([1, 2, 3]);
});
