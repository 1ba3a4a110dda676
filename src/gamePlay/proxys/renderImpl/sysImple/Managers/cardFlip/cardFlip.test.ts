/*
 * Plays one round of the card flip to its end and steps into the next. It first tries to flip and
 * to confirm with no prize chosen, then ticks one, turns cards until the great prize is out, turns
 * the rest as well and goes on to round two.
 */
import { CostMessageBox, SysRef } from '#game';
import { expect, test } from '#test';
import { OptionFanPaiPanel } from './OptionFanPaiPanel';

test('the chosen prize lies among twelve cards; once it is out, the next round can begin', (game) => {
  const { optionFanPai: window } = SysRef;
  const { player } = game;
  player.gain('701002_9999');
  window.jumpToBottomView(37, 89);
  const panel = game.shown(window.cards);
  game.tap(panel.card0);
  const choice = game.shown(OptionFanPaiPanel.getMe());
  game.tap(choice.btnSure);
  // With nothing ticked, the button sends no request.
  expect(game.sent('28.120')).toEqual([]);
  const round = choice.lisgRwd.getCell(0)!;
  const prizes = round.nodes.listItem;
  game.tap(prizes.getCell(1)!, 'check');
  // The second tick must take the place of the first, leaving one.
  game.tap(prizes.getCell(0)!, 'check');
  // A look at what the last round holds changes nothing.
  for (const row of [4, 0]) {
    choice.lisgRwd.scrollTo(row);
    game.wait(100);
  }
  expect(choice.lisgRwd.getCell(0)!.nodes.listItem.getCell(0)!.nodes.check.selected).toBe(true);
  expect(
    OptionFanPaiPanel.getMe()
      .getAllCheckState()
      .filter(({ selected }) => selected),
  ).toHaveLength(1);
  game.tap(choice.btnSure);
  game.wait(300);
  expect(panel.labBig.text).toBe('鸣钟帖');

  const cards = [panel.card0, panel.card1, panel.card2, panel.card3, panel.card4, panel.card5].concat([
    panel.card6,
    panel.card7,
    panel.card8,
    panel.card9,
    panel.card10,
    panel.card11,
  ]);
  const before = player.count(701002);
  let flips = 0;
  for (const card of cards) {
    if (panel.btnNext.visible) break;
    game.tap(card);
    // Only the first flip asks about the cost, because the box that silences the question is
    // ticked there.
    if (!flips++) {
      const question = game.shown(CostMessageBox.getMe());
      game.tap(question.checkTips);
      game.tap(question.btnConfirm);
    }
    game.wait(3000);
    game.closeRewards();
    game.wait(100);
    expect(card.isTurned).toBe(true);
  }
  // Each flip costs 60, so if the great prize comes with the fifth card, 300 are gone.
  expect([panel.btnNext.visible, before - player.count(701002)]).toEqual([true, flips * 60]);
  // The cards left over can still be turned, and the odds stay in view until the last one is open.
  for (const card of cards.slice(flips)) {
    expect(panel.btnOdds.visible).toBe(true);
    game.tap(card);
    game.wait(3000);
    game.closeRewards();
    game.wait(100);
  }
  // Nothing is left to turn.
  expect([cards.every(({ isTurned }) => isTurned), panel.btnOdds.visible]).toEqual([true, false]);
  game.tap(panel.btnNext);
  game.wait(300);
  expect([panel.labRound.text, panel.card0.isTurned, panel.btnNext.visible]).toEqual(['第二轮大奖', false, false]);
});
