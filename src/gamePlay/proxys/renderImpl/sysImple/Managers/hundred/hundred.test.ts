/*
 * Plays the event in a running game by tapping through its panels and reading back their lists,
 * dots and messages. The tests cover collecting login and hero rewards around the purchase, an
 * offer that stays open past its day, and the end of the first pass, where a reward not collected
 * comes as a letter. They share one helper for the purchase, which works only once the offer has
 * been opened with `btnAct`.
 */
import { RewardBuy, SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';

const DAY = 24 * 3_600_000;
const FIRST_HERO = '512012_1';
const FIRST_PASS = 63120181;

/**
 * The offer must already be on screen. Confirming doesn't close it, so it is closed here, and then
 * the rewards that the purchase brought, which leaves the pass free for the next tap.
 */
const buy = (game: Game) => {
  game.tap(game.shown(RewardBuy.getMe()).btnBuy);
  game.tap(game.shown(SysRef.testRecharge).btnConfirm);
  game.wait(2000);
  RewardBuy.getMe().closeMe();
  game.closeRewards();
};

test('each login is rewarded; who has bought the pass is also rewarded for meeting heroes', (game) => {
  const { hundredAlterManager: manager } = SysRef;
  // One day later is day 2, so two logins are waiting to be collected.
  game.wait(DAY);
  const pass = game.open(manager);
  expect([manager.getBackInfoNowDay(), pass.tip1.visible]).toEqual([2, true]);
  game.player.gain(FIRST_HERO);
  game.wait(100);
  game.tap(pass.tabBnt.items[1]);
  // The hero already counts, but its tab has no dot: without the pass there is nothing to collect.
  expect([pass.list1.array[0].count, pass.tip2.visible]).toEqual([1, false]);
  // This button is on the tab of heroes and leads back to the pass, where `btnAct` is.
  game.tap(pass.btn01);
  game.tap(pass.btnAct);
  buy(game);
  game.tap(pass.btnTen);
  // One message collects both days.
  expect(game.sent('13.62')).toEqual([{ type: 18, order: [1, 2] }]);
  game.closeRewards();
  expect([pass.tip1.visible, pass.tip2.visible]).toEqual([false, true]);
  game.tap(pass.tabBnt.items[1]);
  // Read before the tap, so that the row is found again by its id wherever it then stands in the
  // list.
  const { id } = pass.list1.array[0];
  game.tap(pass.list1.getCell(0)!, 'btnGet');
  SysRef.sendRpcNotice('17.6', { operate: 1, index: id });
  game.wait(100);
  expect(pass.list1.array.find((gift) => gift.id === id)?.hasGot).toBe(true);
  expect(game.messages()).toContain('奖励已领取');
});

test('an offer that is left open overnight closes with its window: the pass may be over', (game) => {
  game.tap(game.open(SysRef.hundredAlterManager).btnAct);
  game.shown(RewardBuy.getMe());
  game.wait(DAY);
  expect(RewardBuy.getMe().isOpen).toBe(false);
});

test('the pass of the first days ends and leaves nothing unpaid, the event comes again', (game) => {
  const { player } = game;
  player.paid(FIRST_PASS);
  const { hundredAlterManager, hundredManager } = SysRef;
  expect([hundredAlterManager.isOpenTime(), hundredManager.isOpenTime()]).toEqual([true, true]);
  // The payment brings rewards of its own, which are closed before the pass opens.
  game.wait(100);
  game.closeRewards();
  const pass = game.open(hundredManager);
  game.tap(pass.btnAct);
  buy(game);
  hundredManager.closeMe();
  game.player.gain(FIRST_HERO);
  game.wait(100);
  game.open(hundredManager);
  game.wait(100);
  game.tap(pass.tabBnt.items[1]);
  const { id } = pass.list1.array[0];
  game.tap(pass.list1.getCell(0)!, 'btnGet');
  game.wait(100);
  expect(pass.list1.array.find((gift) => gift.id === id)?.hasGot).toBe(true);
  for (let day = 0; day < 15; day++) game.wait(DAY);
  expect([hundredAlterManager.isOpenTime(), player.sells(FIRST_PASS)]).toEqual([false, false]);
  const hero = player.table('mydb_baichouhaoli_tbl')[0]['奖励|s'];
  const title = player.table('mydb_ZhanLing_tbl').find((row) => row['充值类型id|d'] === FIRST_PASS)?.['战令名称|s'];
  // Each letter's items are written as the tables write them, "id_count|id_count", so that they
  // compare with the text of the first row. With `startsWith`, further rewards may follow in the
  // same letter; exactly one letter may begin with this one.
  const letters = postOf(player)
    .of(player)
    .filter((letter) => letter.title === title)
    .map(({ items }) => items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|'));
  expect(letters.filter((items) => items.startsWith(hero))).toHaveLength(1);
});
