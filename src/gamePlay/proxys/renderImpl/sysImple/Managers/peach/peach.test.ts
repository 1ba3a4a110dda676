import { ItemGetPanel, RewardBuy, SysRef, TplTable } from '#game';
import { expect, test } from '#test';
import { PeachTpl } from './PeachTpl';

const PASS = 63120131;

test('who has the peach pass sweeps the garden, five times a day', (game) => {
  const open = () => {
    SysRef.peachSweeping.open(TplTable.getTbl(PeachTpl).getTplInfo(1)!);
    return game.shown(SysRef.peachSweeping);
  };
  const { btnAct, btnFreeCombat, imgAct } = open();
  expect([btnFreeCombat.label, btnFreeCombat.disabled, imgAct.visible]).toEqual(['未激活', true, false]);
  game.tap(btnAct);
  expect([game.shown(SysRef.peachReward).visible, SysRef.peachSweeping.isOpen]).toEqual([true, false]);
  SysRef.peachReward.closeMe();
  game.player.paid(PASS);
  // Each payment brings a little something.
  game.wait(500);
  ItemGetPanel.getMe().closeMe();
  open();
  for (let i = 0; i < 5; i++) {
    game.tap(btnFreeCombat);
    ItemGetPanel.getMe().closeMe();
  }
  expect([btnFreeCombat.label, btnFreeCombat.disabled, imgAct.visible]).toEqual(['已扫荡完', true, true]);
  expect(game.sent('7.24')).toHaveLength(5);
});

test('a tap on a row of the peach pass claims all, then offers the paid side', (game) => {
  game.player.did('pass13', 80);
  const { listCusGoods } = game.open(SysRef.peachReward);
  game.tap(listCusGoods.getCell(1)!, 'listFreeRwd');
  expect(game.sent('13.62')).toEqual([{ type: 13, order: [1, 2] }]);
  ItemGetPanel.getMe().closeMe();
  game.tap(listCusGoods.getCell(0)!, 'listFreeRwd');
  expect([game.sent('13.62'), game.shown(RewardBuy.getMe()).btnBuy.disabled]).toEqual([[], false]);
  RewardBuy.getMe().closeMe();
  game.tap(listCusGoods.getCell(2)!, 'listFreeRwd');
  expect([game.sent('13.62'), RewardBuy.getMe().isOpen]).toEqual([[], false]);
});
