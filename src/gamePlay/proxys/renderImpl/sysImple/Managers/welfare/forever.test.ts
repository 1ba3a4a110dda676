/*
 * Plays through the three offers from the client's side: windows are opened and tapped, payments
 * and the passing of days are fed to the sample player, and both the lists shown and what the
 * player may still buy are checked. The turn of a day is what brings back the free gift, the
 * card's pay and a new week.
 */
import { JADE, RDBinder, RDType, SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';

const FREE = 67608001;
const FIRST = 67608002;
const SECOND = 67608003;
const CARD = 67608011;
const WEEK = 67608021;
const DAY = 86_400_000;

const closeGains = (game: Game) => {
  game.wait(600);
  game.closeRewards();
};

test('gifts are sold once and one after the other, the free one comes each day', (game) => {
  const panel = game.open(SysRef.yongjiuGift);
  // Yields the recharge ids of gifts not yet taken, not their titles.
  const titles = () => panel.listGifts.array.filter(({ isTaken }) => !isTaken).map(({ tpl }) => tpl.topUpId);
  const sells = () => [FREE, FIRST, SECOND].map((id) => game.player.sells(id));
  expect([titles().includes(SECOND), sells()]).toEqual([false, [true, true, false]]);
  // The icon of its own window calls for it.
  expect(RDBinder.isOn(RDType.WELFARE_FOREVER)).toBe(true);
  // What can still be had is sorted first, so the free gift is in cell 0.
  game.tap(panel.listGifts.cells[0], 'btnFree');
  expect(RDBinder.isOn(RDType.WELFARE_FOREVER)).toBe(false);
  game.player.paid(FIRST);
  closeGains(game);
  expect([titles().includes(SECOND), sells()]).toEqual([true, [false, false, true]]);
  game.wait(DAY);
  // The free gift is back, FIRST stays sold, and SECOND is open because FIRST was taken.
  expect(sells()).toEqual([true, false, true]);
});

test('the card pays every day, a happy week on seven days and then again', (game) => {
  game.player.paid(CARD);
  closeGains(game);
  const card = game.open(SysRef.foreverCard);
  const before = game.player.count(JADE);
  game.tap(card.btnGet);
  closeGains(game);
  // Stage 0 is the card. A second claim on the same day must add nothing to the 100.
  SysRef.sendRpcNotice('50.51', { stage: 0 });
  game.wait(100);
  expect([game.player.count(JADE) - before, card.btnGet.disabled]).toEqual([100, true]);
  game.wait(DAY);
  expect(game.open(SysRef.foreverCard).btnGet.disabled).toBe(false);

  game.player.paid(WEEK);
  closeGains(game);
  const state = () => game.open(SysRef.happyWeek).listDays.array.filter(({ canGet }) => canGet).length;
  expect([state(), game.player.sells(WEEK)]).toEqual([1, false]);
  // Payment already gave day 1, so six more days make seven.
  for (let day = 1; day < 7; day++) game.wait(DAY);
  expect(state()).toBe(7);
  for (let stage = 1; stage <= 7; stage++) SysRef.sendRpcNotice('50.51', { stage });
  game.wait(DAY);
  closeGains(game);
  expect([state(), game.open(SysRef.happyWeek).btnBuy.disabled]).toEqual([0, false]);
});

test('the card pays for each day on which nobody came', (game) => {
  game.player.paid(CARD);
  closeGains(game);
  game.sleep(3 * DAY);
  const [{ items }] = postOf(game.player)
    .of(game.player)
    .filter(({ title }) => title === '永久卡');
  // Three days at 100 each, all in one letter.
  expect(items.find(({ itemid }) => itemid === JADE)?.itemcount).toBe(300);
});
