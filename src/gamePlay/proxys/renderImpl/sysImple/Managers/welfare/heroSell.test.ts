/*
 * Checks the card window by taps and by raw messages. A card must be turned before it can be
 * bought, and a hasty double tap must not do both. Messages sent past the buttons then show that
 * the server side keeps to one purchase per card and three redeals.
 */
import { pointer } from '#engine';
import { JADE, MessageBox, SysRef } from '#game';
import { expect, test } from '#test';

test('an impatient second tap on a card buys nothing, and asks nothing', (game) => {
  game.player.gain(`${JADE}_5000`);
  const panel = game.open(SysRef.heroSell);
  const index = panel.listCards.array.findIndex(({ tpl }) => !tpl.rechargeID);
  const { btnCoin } = panel.listCards.cells[index].nodes;
  const { x, y } = btnCoin.localToGlobal(btnCoin.width / 2, btnCoin.height / 2);
  // Two raw taps on the same spot, 350 ms apart: the first turns the card, the second falls where
  // the buy button appears.
  for (const wait of [0, 350]) {
    game.wait(wait);
    pointer.down(x, y);
    pointer.up(x, y);
  }
  game.wait(500);
  expect([btnCoin.visible, MessageBox.getMe().isOpen, game.sent('28.60')]).toEqual([true, false, []]);
});

test('a card is turned, bought once, and gone with the next deal', (game) => {
  const { heroSell } = SysRef;
  game.player.gain(`${JADE}_5000`);
  const panel = game.open(heroSell);
  // Picks a card without a recharge id, one that is bought with JADE.
  const index = panel.listCards.array.findIndex(({ tpl }) => !tpl.rechargeID);
  const card = () => panel.listCards.array[index];
  game.tap(panel.listCards.cells[index], 'back');
  const { tpl } = card();
  const before = game.player.count(JADE);
  game.tap(panel.listCards.cells[index], 'btnCoin');
  game.confirm();
  game.wait(600);
  game.closeRewards();
  // Asks for the same card again, past the window. The price must be taken once.
  SysRef.sendRpcNotice('28.60', { indexVal: tpl.id });
  game.wait(100);
  expect([before - game.player.count(JADE), card().isBought]).toEqual([tpl.price.dwCount, true]);
  const dealt = panel.listCards.array.map((each) => each.tpl.id);
  // One more than the three redeals held, so the last changes nothing and the button ends
  // disabled.
  for (let i = 0; i < 4; i++) SysRef.sendRpcNotice('28.59');
  game.wait(100);
  expect(panel.listCards.array.map((each) => each.tpl.id)).not.toEqual(dealt);
  expect(panel.btnRefresh.disabled).toBe(true);
  game.wait(4 * 3_600_000);
  expect(game.open(heroSell).btnRefresh.disabled).toBe(false);
});
