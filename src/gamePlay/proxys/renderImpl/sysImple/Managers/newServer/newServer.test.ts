/*
 * Plays the events of a server's first days through their own windows. A test opens a page by main
 * and sub type, acts on it with taps, payments or hunted minutes, lets game time pass, and
 * compares what the lists show with what the player holds. The waits let an action's answer arrive
 * before anything is read. One test starts a client of its own, because its result depends on the
 * day on which the events began.
 */
import { vi } from 'vitest';
import { ActivityType, EventWareTip, MessageBox, OfferQueue, SysRef, UIStage } from '#game';
import { EventBridge } from '#src/game/orv/render/sysTools/utils/EventBridge';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { Client } from '#test/Client';

const DAY = 24 * 3_600_000;
const SIGN = 142;
const SALE = 141;
const PICK = 32;
const FIRST_GIFT = 209102;

/**
 * Hands the game back, so that `shown` can follow in the same expression.
 */
const show = (game: Game, subType: number) => {
  SysRef.newSerManager.jumpToBottomView(ActivityType.NEWSER, subType);
  return game;
};

test('each day of the sign-in can be claimed from its day on, once', (game) => {
  SysRef.eightLoginManager.jumpToBottomView(ActivityType.Eight_SIGN, SIGN);
  const panel = game.shown(SysRef.newSerSign);
  // A claimed day reads 'got' whatever `canGet` says, because `got` is looked at first.
  const states = () => panel.listRwd.array.map(({ canGet, got }) => (got ? 'got' : canGet ? 'open' : 'later'));
  expect(states()[0]).toBe('open');
  const before = game.player.count(FIRST_GIFT);
  game.tap(panel.listRwd.cells[0]);
  game.wait(200);
  // Whatever the tap and this request bring together must come to 2 pieces of the gift, measured
  // against the count taken before both.
  SysRef.sendRpcNotice('28.12', { mainid: panel.listRwd.array[0].tpl.mainID, subid: 1 });
  game.wait(200);
  expect([states()[0], game.player.count(FIRST_GIFT) - before]).toEqual(['got', 2]);
  expect(panel.labShowRewardDesc.text).toBe('第2天奖励：灵品英雄');
});

test('a day of the sign-in opens when it has come', async () => {
  const client = await Client.start({ allEvents: false, opensToday: true });
  // Nothing is claimed between the two calls, so the first day still counts when the second has
  // opened: 1, then 2.
  const open = () => {
    SysRef.eightLoginManager.jumpToBottomView(ActivityType.Eight_SIGN, SIGN);
    client.wait(3000);
    return SysRef.newSerSign.uiLoader!.view!.listRwd.array.filter(({ canGet }) => canGet).length;
  };
  const first = open();
  client.wait(DAY);
  expect([first, open()]).toEqual([1, 2]);
});

test('packs of the day sink when they are sold out', (game) => {
  const panel = show(game, SALE).shown(SysRef.newSerSell);
  // Taken before the payment, because the order of the list changes with it.
  const [first] = panel.listRwd.array;
  game.player.paid(first.tpl.id);
  game.wait(200);
  expect(panel.listRwd.array.at(-1)!.tpl.id).toBe(first.tpl.id);
});

test('who has bought the pick of the day claims its gift on top', (game) => {
  const panel = show(game, PICK).shown(SysRef.quickChlgAct);
  expect(panel.btnDone.priceLabel).toBe('6元购买');
  // Each change of `canPay` is followed by its event, so that the panel, which stays open, looks
  // again.
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  EventBridge.getMe().emit('canPayChange');
  expect(panel.btnDone.visible).toBe(false);
  // The real answer has to be back before the event goes out, or the button would stay hidden.
  canPay.mockRestore();
  EventBridge.getMe().emit('canPayChange');
  // The window has closed: most of it sells something.
  show(game, PICK);
  game.player.paid(65114001);
  game.wait(200);
  expect([panel.btnDone.visible, panel.btnDone.priceLabel]).toEqual([true, '领取']);
  // What the payment brought is closed first, so that the tap reaches the button. The count is
  // taken after it, so that only the claimed gift makes the difference of 1.
  game.closeRewards();
  game.wait(500);
  const before = game.player.count(FIRST_GIFT);
  game.tap(panel.btnDone);
  game.wait(200);
  expect([panel.btnDone.disabled, game.player.count(FIRST_GIFT) - before]).toEqual([true, 1]);
});

test('what hunts bring is exchanged for gifts, as often as the shelf allows', (game) => {
  // The sample carries the rest over: 299 minutes bring 59 tokens and leave 4, then 4 + 201 = 205
  // bring 41 more. That makes 100, enough for one ware at 60.
  const TOKEN = 701121;
  // A token for five minutes.
  for (const minutes of [299, 201]) game.player.did('huntMinutes', minutes);
  game.wait(100);
  const { exchange } = SysRef.newSerManager;
  const panel = show(game, 2).shown(exchange);
  const [first] = panel.listItem.array;
  const before = [game.player.count(TOKEN), game.player.count(first.item.dwBaseId)];
  game.tap(panel.listItem.cells[0]);
  game.tap(game.shown(EventWareTip.getMe()).btnBuy);
  game.wait(300);
  expect([before[0] - game.player.count(TOKEN), game.player.count(first.item.dwBaseId) - before[1]]).toEqual([60, 1]);
  expect(panel.listItem.array[0].bought).toBe(1);
});

test('who lacks tokens is led to the hunt that brings them', (game) => {
  const panel = show(game, 2).shown(SysRef.newSerManager.exchange);
  // No minutes were hunted in this test, so the tap ends at the ways to get tokens and not at a
  // purchase.
  game.tap(panel.listItem.cells[0]);
  game.tap(game.shown(SysRef.getWayTip).listWay.getCell(0)!, 'btnGoto');
  game.shown(SysRef.autoHuntingManager);
});

test('who still has tokens is asked on the last day, and led there', (game) => {
  const own = SysRef.newSerManager.exchange;
  show(game, 2).shown(own);
  // The visit is what counts, as reminders are for exchanges that the player has been to.
  own.closeMe();
  // Stops at the first message, so that the confirmation below answers that one; eight days are
  // the limit.
  for (let day = 0; day < 8 && !MessageBox.getMe().isOpen; day++) {
    // What a run has brought ends with it.
    game.player.did('huntMinutes', 500);
    game.wait(DAY);
    // Another offer of the day may have come first.
    if (!MessageBox.getMe().isOpen) UIStage.getMe().closeALLFloatUI();
    game.wait(5000);
  }
  game.confirm();
  game.wait(500);
  // The last day of whichever exchange ends first brings the question, so the test accepts any of
  // the four but wants exactly one open.
  const { festBExchange, festExchange, limitedExchange, newSerManager } = SysRef;
  const exchanges = [newSerManager.exchange, limitedExchange, festExchange, festBExchange];
  expect(exchanges.filter(({ isOpen }) => isOpen)).toHaveLength(1);
});

test('each exchange that the player has visited reminds them of its end, and so does its next run', (game) => {
  const { festActManager, festExchange, newSerManager } = SysRef;
  const exchanges = [
    [newSerManager, ActivityType.NEWSER, newSerManager.exchange],
    [festActManager, ActivityType.FEST, festExchange],
  ] as const;
  const told = vi.spyOn(MessageBox, 'showMsg');
  for (let day = 0; day < 14; day++) {
    for (const [hub, type, exchange] of exchanges) {
      hub.jumpToBottomView(type, 2);
      game.shown(exchange);
      UIStage.getMe().closeALLFloatUI();
    }
    game.player.did('huntMinutes', 500);
    game.wait(DAY);
    UIStage.getMe().closeALLFloatUI();
    // `WAIT_TIME` is in seconds here, the wait in milliseconds.
    game.wait(1000 * OfferQueue.WAIT_TIME);
    MessageBox.getMe().closeMe();
  }
  // Takes the name between 《 and 》 from each message. A text without one gives an empty array,
  // which `flatMap` drops.
  const names = told.mock.calls.flatMap(([text]) => /《(.+)》/.exec(text)?.[1] ?? []);
  told.mockRestore();
  // Fourteen days hold two endings of both exchanges, and each may be told only once.
  expect(names).toEqual(['开泽余庆', '节庆余庆', '开泽余庆', '节庆余庆']);
});
