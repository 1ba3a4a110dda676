import { expect, test } from 'vitest';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { postOf } from '../players/Post';
import { rankBy, sendPrize } from './ranking';

const FAIR = 34;

test('whoever begins anew first leaves the prize of their place to nobody else', () => {
  const realm = new Realm({ rules: readRules(), samples: [], now: () => 1_735_700_000, start: { like: 30 } });
  const players = ['甲守', '乙守', '丙守'].map((name) => realm.accounts.create(name, name) as Role);
  const harm = new Map(players.map((player, i) => [player, (3 - i) * 1e12]));
  for (const player of players) rankBy(player, FAIR, () => harm.get(player)!);
  for (const player of players) {
    sendPrize(player, FAIR, '灯会首领');
    harm.set(player, 0);
  }
  expect(
    players.map(
      (player) =>
        postOf(player)
          .of(player)
          .at(-1)
          ?.text.match(/第(\d+)/)?.[1],
    ),
  ).toEqual(['1', '2', '3']);
});
