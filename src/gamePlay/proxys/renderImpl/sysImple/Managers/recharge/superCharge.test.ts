import { ItemGetPanel, RDBinder, SysRef } from '#game';
import { expect, test } from '#test';

const DOT = 420;

test('what is paid is counted in the hub and in the recharge window, each with gifts of its own', (game) => {
  const row = game.player
    .table('mydb_recharge_tbl')
    .find((each) => each['需要金额|d'] === 3000 && each['付费类型|d'] === 1)!;
  game.player.paid(row['编号|d']);
  game.wait(200);
  expect(RDBinder.isOn(DOT)).toBe(true);
  SysRef.newSerManager.jumpToBottomView(4, 4);
  const { listRwd } = game.shown(SysRef.superCharge);
  expect(listRwd.array.slice(0, 3).map(({ canGet, count, need }) => [canGet, count, need])).toEqual([
    [true, 30, 6],
    [true, 30, 30],
    [false, 30, 68],
  ]);
  game.tap(listRwd.getCell(0)!, 'get');
  ItemGetPanel.getMe().closeMe();
  game.wait(200);
  // It keeps its place until the tab opens again.
  expect(listRwd.array[0]).toMatchObject({ hasGet: true, need: 6 });

  SysRef.superChargeDerive.openMe();
  const derived = game.shown(SysRef.superChargeDerive).listRwd;
  expect(SysRef.rechargeFrame.isOpen).toBe(true);
  for (let i = 0; i < 2; i++) {
    game.tap(derived.getCell(0)!, 'get');
    ItemGetPanel.getMe().closeMe();
    game.wait(300);
  }
  expect([derived.array.at(-1)?.hasGet, RDBinder.isOn(DOT)]).toEqual([true, false]);
});
