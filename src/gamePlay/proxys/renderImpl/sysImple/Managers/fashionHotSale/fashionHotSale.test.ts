/*
 * Plays one purchase from end to end: choosing a skin, paying, seeing it as owned and claiming the
 * gift. A second payment comes in while the first gift still waits, to show that a claim follows
 * the chosen skin.
 */
import { SysRef } from '#game';
import { expect, test } from '#test';

const GIFT = 701176;
const THIRD = 67646063;

test('a skin on sale is bought once, and brings a gift on top', (game) => {
  const { fashionHotSaleMan: sale, testRecharge } = SysRef;
  const panel = game.open(sale);
  game.wait(300);
  expect([panel.listFashion.array.length, panel.labName2.text, panel.getRwd.visible]).toEqual([6, '/云底旧梦', false]);
  game.tap(panel.listFashion.getCell(1)!);
  expect([panel.labName2.text, panel.btnBuy.priceLabel]).toEqual(['/夜巡布衣', '128元']);
  expect([panel.boxThanks.visible, panel.thanks.dataSource]).toMatchObject([true, { dwBaseId: GIFT, dwCount: 50 }]);
  game.tap(panel.btnBuy);
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(2000);
  game.closeRewards();
  expect([panel.btnBuy.disabled, panel.btnBuy.priceLabel, panel.getRwd.visible]).toEqual([true, '已拥有', true]);
  // Another gift shows while the first one still waits.
  game.tap(panel.listFashion.getCell(2)!);
  // Pays for another skin without the panel's buy button, so the panel has to learn of it while it
  // is open.
  game.player.paid(THIRD);
  game.wait(300);
  game.closeRewards();
  expect(panel.getRwd.visible).toBe(true);
  game.tap(panel.listFashion.getCell(1)!);
  // Counted right before the claim, so that the difference is this gift alone: the 50 promised in
  // `thanks`.
  const before = game.player.count(GIFT);
  game.tap(panel.getRwd);
  game.wait(300);
  game.closeRewards();
  expect([game.player.count(GIFT) - before, panel.getRwd.visible, panel.listFashion.selectedIndex]).toEqual([
    50,
    false,
    1,
  ]);
  // Once claimed, neither the button nor the promise of a gift is left.
  expect(panel.boxThanks.visible).toBe(false);
  game.tap(panel.btnObs);
  expect(panel.boxOper.visible).toBe(false);
  game.tap(panel.btnBack);
  expect(panel.boxOper.visible).toBe(true);
  game.tap(panel.btnPreview);
  expect(game.sent('7.37')).toHaveLength(1);
});
