/*
 * Plays the stone cutting from end to end through the panel's buttons. The first stone is cut
 * until it is the best and then exchanged; the second is left on the table until the event has
 * ended, and its worth must come by mail.
 */
import { CostMessageBox, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const ORE = 670220;

test('a stone is put in, cut until it is best or taken before, and never lost', (game) => {
  const { appraisalNewManager: shop } = SysRef;
  const { player } = game;
  player.gain(`${ORE}_2|701002_99999`);
  shop.jumpToBottomView(27, 59);
  const panel = game.shown(shop._jianbaoHang);
  const stones = player.count(ORE);
  game.tap(panel.btnPutin);
  // The first tap lays the stone down without paying for it, so the count is unchanged.
  expect([panel.btnPutin.label, player.count(ORE)]).toEqual(['开始鉴宝', stones]);
  game.tap(panel.btnPutin);
  game.wait(300);
  expect([player.count(ORE), shop._jianbaoHang.kindex > 0]).toEqual([stones - 1, true]);

  // Each cut is asked about, until the player ticks the box.
  for (let i = 0; i < 300 && panel.btn10.visible; i++) {
    const step = shop._jianbaoHang.kindex;
    game.tap(panel.btn10);
    // Just the first cut has to answer the question, as the box is ticked there.
    if (!i) {
      const question = game.shown(CostMessageBox.getMe());
      game.tap(question.checkTips);
      game.tap(question.btnConfirm);
    }
    game.wait(300);
    // A cut may leave the step unchanged, hence "or equal".
    expect(shop._jianbaoHang.kindex).toBeGreaterThanOrEqual(step);
  }
  expect([shop._jianbaoHang.kindex, panel.btnPutin.label]).toEqual([6, '兑换']);
  game.tap(panel.btnPutin);
  game.wait(300);
  expect([shop._jianbaoHang.kindex, panel.btnPutin.label]).toEqual([0, '放入原石']);
  game.closeRewards();

  game.tap(panel.btnPutin);
  game.tap(panel.btnPutin);
  // Eight days, enough for the event to close with a stone still on the table.
  game.wait(8 * 24 * 3_600_000);
  const mails = postOf(player).of(player);
  expect(mails.some(({ text }) => text.includes('留在桌上的石头'))).toBe(true);
});
