import { expect, test, vi } from 'vitest';
import { Realm } from '../../../../../../../server/game/Realm';
import type { Role } from '../../../../../../../server/game/Role';
import { readRules } from '../../../../../../../server/host/readSources';
import type { Player } from '../../../../../../../server/sample';
import zhuwang from './zhuwang.sample';
import { ZhuwangAsk } from './zhuwangRules';

const rules = readRules();

/** All tiers ask for three teams. */
const deep = (player: Player) => {
  const table = player.table.bind(player);
  player.table = ((name: 'mydb_zhuwang_tbl') => {
    const rows = table(name);
    return name === 'mydb_zhuwang_tbl' ? rows.map((row) => ({ ...row, '队伍数量|d': 3 })) : rows;
  }) as typeof table;
  return zhuwang(player);
};

test('of three teams two decide, and the score says how far points move', () => {
  const start = { like: 60, level: 100, deeds: {} };
  const realm = new Realm({ rules, samples: [deep], now: () => 1_735_700_000, start });
  const role = realm.accounts.create('甲守', '甲守') as Role;
  const heard = vi.spyOn(role, 'send');
  const ask = (type: number) => role.answer('65.1', { type, parm: 0, teams: [], arts: [] });
  for (let i = 0; i < 10; i++) {
    ask(ZhuwangAsk.MATCH);
    ask(ZhuwangAsk.FIGHT);
  }
  const series = heard.mock.calls.flatMap(([cmd, body]) => (cmd === '65.4' ? [body as never] : [])) as {
    fights: { win: boolean }[];
    newVal: number;
    oldVal: number;
    win: boolean;
  }[];
  expect(series).toHaveLength(10);
  for (const { fights, newVal, oldVal, win } of series) {
    const won = fights.filter((fight) => fight.win).length;
    expect([won, fights.length - won].sort()[1]).toBe(2);
    expect([win, newVal > oldVal]).toEqual([won === 2, won === 2]);
  }
});
