/*
 * Compares the price of the first robe late in one week and early in the next, then buys it at the
 * lower price and checks that it can't be bought again.
 */
import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';

const DAY = 24 * 3_600_000;
const ROBE = 637800;

// The story begins on a Wednesday.
test('robes are cheaper on the first days of a week, and each is bought once', (game) => {
  const { fashionShopManager, testRecharge } = SysRef;
  const shop = game.open(fashionShopManager);
  const [offer] = shop.listItem.array;
  expect([offer.rechargeTpl.name, fashionShopManager.getDiscRestT(offer) > 0]).toEqual(['198元', false]);
  // Five days after Wednesday it is Monday, and the discount starts anew.
  game.wait(5 * DAY);
  fashionShopManager.closeMe();
  game.open(fashionShopManager);
  expect(shop.listItem.array[0].rechargeTpl.name).toBe('158元');
  game.tap(shop.listItem.cells[0], 'btnBuy');
  expect(game.shown(testRecharge).labRMB.text).toBe('158元');
  game.tap(testRecharge.uiLoader!.view!.btnConfirm);
  game.wait(2000);
  game.tap(game.shown(ItemGetPanel.getMe()).btnSure);
  expect([game.player.count(ROBE), shop.listItem.array[0].ins.buys]).toEqual([1, 1]);
  expect(shop.listItem.cells[0].nodes.btnBuy.disabled).toBe(true);
});
