import { vi } from 'vitest';
import { ItemGetPanel, RDBinder, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const DOT = 420;

test('what is paid is counted in the hub and in the recharge window, each with gifts of its own', (game) => {
  const row = game.player
    .table('mydb_recharge_tbl')
    .find((each) => each['需要金额|d'] === 3000 && each['付费类型|d'] === 1)!;
  game.player.paid(row['编号|d']);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  expect(RDBinder.isOn(DOT)).toBe(true);
  SysRef.newSerManager.jumpToBottomView(4, 4);
  const { listRwd } = game.shown(SysRef.superCharge);
  expect(listRwd.array.slice(0, 3).map(({ canGet, count, need }) => [canGet, count, need])).toEqual([
    [true, 30, 6],
    [true, 30, 30],
    [false, 30, 68],
  ]);
  game.tap(listRwd.getCell(0)!, 'get');
  game.closeRewards();
  game.wait(200);
  // It keeps its place until the tab opens again.
  expect(listRwd.array[0]).toMatchObject({ hasGet: true, need: 6 });

  SysRef.superChargeDerive.openMe();
  const derived = game.shown(SysRef.superChargeDerive).listRwd;
  expect(SysRef.rechargeFrame.isOpen).toBe(true);
  for (let i = 0; i < 2; i++) {
    game.tap(derived.getCell(0)!, 'get');
    game.closeRewards();
    game.wait(300);
  }
  expect([derived.array.at(-1)?.hasGet, RDBinder.isOn(DOT)]).toEqual([true, false]);
  // A new day leaves the player there.
  game.receive('28.29');
  game.wait(500);
  game.shown(SysRef.superChargeDerive);
  expect(SysRef.rechargeFrame.isOpen).toBe(true);
});

test('gifts for what was paid come by mail when the event ends, but for those that were claimed', (game) => {
  const { player } = game;
  // Gifts of other events come in the same mail.
  const gathered = vi.spyOn(postOf(player), 'gatherUnclaimed');
  const letters = () => gathered.mock.calls.flatMap(([, name, items]) => (name === '累充有礼' && items ? [items] : []));
  const row = player
    .table('mydb_recharge_tbl')
    .find((each) => each['需要金额|d'] === 3000 && each['付费类型|d'] === 1)!;
  player.paid(row['编号|d']);
  SysRef.sendRpcNotice('28.12', { mainid: 65110001, subid: 1 });
  game.wait(200);
  for (let day = 0; day < 40 && letters().length < 2; day++) game.wait(24 * 3_600_000);
  const at6 = '209102_1|207006_2';
  const at30 = '209102_1|206070_5';
  expect(letters().sort()).toEqual([`${at6}|${at30}`, at30].sort());
  gathered.mockRestore();
});
