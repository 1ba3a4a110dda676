import { ItemGetPanel, ItemTpl, SysRef } from '#game';
import { expect, test } from '#test';
import { JingXuanShopTip } from './JingXuanShopTip';

const CHIP = 701120;

test('chips buy as much as they are worth, and then only tell where there are more', (game) => {
  game.player.gain(`${CHIP}_${300 - game.player.count(CHIP)}`);
  const { listItem } = game.open(SysRef.jingXuanShopManager);
  const [first] = listItem.array;
  game.tap(listItem.cells[0], 'btn');
  const dialog = game.shown(JingXuanShopTip.getMe());
  expect(dialog.sliderNum.max).toBe(3);
  game.tap(dialog.btnMax);
  game.tap(dialog.btnBuy);
  expect([game.player.count(CHIP), listItem.array[0].bought]).toEqual([300 - 3 * first.cost.value, 3]);
  game.tap(game.shown(ItemGetPanel.getMe()).btnSure);
  game.player.pay(`${CHIP}_${game.player.count(CHIP)}`);
  game.tap(listItem.cells[1], 'btn');
  expect(game.shown(SysRef.getWayTip).labName.text).toBe(ItemTpl.queryByID(CHIP)?.name);
});
