/*
 * Runs the shops against the sample player: purchases are made with player.paid, days pass with
 * game.wait, and the panels and the post are read afterwards. Most steps depend on the ones before
 * them, since one player lives through a whole test. The last test needs no game and checks the
 * arithmetic of the bar alone.
 */
import { RDBinder, RDType, SysRef } from '#game';
import { postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { KeepSpendingManager } from './KeepSpendingManager';
import { tierBar } from './tierBar';

const DAY = 24 * 3_600_000;
const CHAINS = 77;
const SECOND = 215;

/**
 * The waits let the reward window come up before it is closed, and go away before the next tap.
 */
const closeGain = (game: Game): void => {
  game.wait(600);
  game.closeRewards();
  game.wait(300);
};

test('each pack of a chain lets go of the next, and free ones light their tab', (game) => {
  const { keepSpending } = SysRef;
  const isLit = () => RDBinder.hasSender(keepSpending, RDType.LIANSUOLIBAO);
  expect(isLit()).toBe(true);
  keepSpending.jumpToBottomView(CHAINS, SECOND);
  const panel = keepSpending.id2Open[CHAINS][SECOND] as unknown as KeepSpendingManager;
  const { crate, listGift } = game.shown(panel);
  const places = () => [crate.y, listGift.y];
  // Taken as numbers before anything is bought, so that the end of the test can tell whether the
  // tweens brought both parts back.
  const rest = places();
  // In order: packs waiting below the crate, whether the crate asks for money, and whether a free
  // one can be taken.
  const state = () => [listGift.array.length, crate.nodes.btnMoney.visible, panel.getRed()];
  const { length } = listGift.array;
  expect(state()).toEqual([length, false, true]);
  game.tap(crate, 'btnCoin');
  closeGain(game);
  // The free pack is gone, one fewer waits below, and the next costs money, so the dot goes out.
  expect(state()).toEqual([length - 1, true, false]);
  game.player.paid(crate.dataSource.tpl.id);
  closeGain(game);
  expect(state()).toEqual([length - 2, false, true]);
  // The chain has risen, and hangs where it did.
  game.wait(1000);
  expect(places()).toEqual(rest);
  // '686' is the second chain's row; '688' lies past the three known ones.
  expect([keepSpending.getArrMaster('686'), keepSpending.getArrMaster('688')]).toEqual([panel, null]);
});

test('what is paid on a day brings its gifts once', (game) => {
  const { dailyRecharge, daychargeFrame } = SysRef;
  game.player.paid(67404062);
  closeGain(game);
  game.open(daychargeFrame);
  dailyRecharge.openMe();
  const { listGift } = game.shown(dailyRecharge);
  // 0 is not reached, 1 can be claimed and 2 is claimed, as canGet stays true after the claim.
  const states = () => listGift.array.map(({ canGet, hasGet }) => Number(canGet) + Number(hasGet));
  expect(states()).toEqual([1, 0, 0, 0]);
  game.tap(listGift.getCell(0)!, 'get');
  closeGain(game);
  // The claimed gift has moved from the first place to the last.
  expect(states()).toEqual([0, 0, 0, 2]);
  // The first row is now one that was not reached, so the claim is refused for too little paid.
  SysRef.sendRpcNotice('28.146', { index: listGift.array[0].tpl.index });
  game.wait(100);
  expect(game.messages()).toContain('今日充值金额不足');
  game.wait(DAY);
  expect(dailyRecharge.gifts.map(({ cnt, hasGet }) => [cnt, hasGet])).toEqual(Array(4).fill([0, false]));
  const mails = () =>
    postOf(game.player)
      .of(game.player)
      .filter(({ title }) => title === '每日累充');
  // The only gift reached that day was claimed, so nothing was left to send.
  expect(mails()).toEqual([]);
  // Paid again but not claimed this time, so the next day's mail brings its two items.
  game.player.paid(67404062);
  game.wait(DAY);
  expect(mails().map(({ items }) => items.length)).toEqual([2]);
});

test('one host alone sells its packs, as often as they say', (game) => {
  const { qqGift } = SysRef;
  expect(qqGift.openMe()).toBe(false);
  // Set on the shared instance, which the manager asks anew each time it checks whether it is on.
  Object.defineProperty(PfApi.getMe(), 'hasExclusiveGifts', { value: true });
  const { listGift } = game.open(qqGift);
  const [first] = listGift.array;
  // Buys until the player may not buy it again, which reaches the limit whatever the table says.
  while (game.player.sells(first.rechargeId)) game.player.paid(first.rechargeId);
  closeGain(game);
  expect(listGift.array.map(({ hasGet }) => hasGet)).toEqual([true, false]);
});

test('purchases reach tiers; those that nobody claimed come by mail', (game) => {
  const { allGift } = SysRef;
  allGift.openByType(7, 1);
  const view = game.shown(allGift.gifts);
  const [{ rmbGift }] = allGift.gifts.gifts;
  // The purchase limit, read from the row so that the text below does not depend on a fixed
  // number.
  const most = rmbGift.tpl.param2;
  for (let i = 0; i < 2; i++) game.player.paid(rmbGift.tpl.param1);
  closeGain(game);
  const cell = view.listGift.getCell(0)!;
  expect((cell.nodes.count as { text: string }).text).toBe(`2/${most}`);
  game.wait(7 * DAY);
  const mail = postOf(game.player)
    .of(game.player)
    .find(({ from }) => from?.includes('好事成双'));
  // What other events leave comes with it.
  expect(mail?.items.length).toBeGreaterThanOrEqual(2);
});

test('the bar reaches the middle of the last tier, and grows towards the next', () => {
  const places = { offset: 0, space: 33 };
  // The bar's value is a share of its width, so their product is the filled length. With 2 bought,
  // halfway from the tier at 1 to the one at 3, it ends midway between 33 and 132: 82.5, rounded
  // to 83.
  const filled = (bought: number): number => {
    const { value, width } = tierBar([1, 3, 5], bought, places);
    return Math.round(width * value);
  };
  // Middles of the icons lie at 33, 132 and 231.
  expect([filled(0), filled(1), filled(2), filled(3), filled(5)]).toEqual([0, 33, 83, 132, 461]);
});
