/*
 * Drives the welfare hall and its pages through the client as a player would, with time moved by
 * hand. The first tests are about which window shows where; the others claim gifts of the sign-in,
 * of time in the game and of seven logins, then check the currency gained and the state of the
 * lists. Windows are opened again after a day has passed, and rewards on show are closed before
 * the next tap. Tests that change the platform or the player's presence do so on live objects.
 */
import { vi } from 'vitest';
import type { ManagerBase } from '#game';
import { GOLD, IntroPanel, JADE, MessageBox, SysRef } from '#game';
import { asList, postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';

const CALLS = 209102;
const SMALL_TIER = 1;
/** The privilege of those who watch nothing. */
const CALM = 64614010;
const FUNDS = '基金';
const SHOP = '限购';
const DAY = 86_400_000;

const tabs = () => SysRef.welfareManager.view.tabWelfare.items.filter(({ visible }) => visible);
const titleAt = () => {
  const { items, selectedIndex } = SysRef.welfareManager.view.tabWelfare;
  return items[selectedIndex].label;
};
/**
 * Waits 600 ms before it closes the rewards, so that they are there to be closed.
 */
const closeGains = (game: Game) => {
  game.wait(600);
  game.closeRewards();
};
/**
 * A window counts as hosted when its view hangs in that box of the hall. Being open is not enough,
 * as it can also be open elsewhere.
 */
const isHosted = (panel: ManagerBase, box: 'boxFund' | 'boxLimit') =>
  panel.uiLoader?.view?.parent === SysRef.welfareManager.view[box];

test('the hall opens at its first page, at a page by name, and shows windows that live elsewhere', (game) => {
  const { jijinzhuManager, limitShopManager, rechargeFrame, signManager, welfareManager } = SysRef;
  const hall = game.open(welfareManager);
  expect([titleAt(), signManager.isOpen]).toEqual(['签到', true]);
  for (let i = 0; i < 2; i++) game.tap(hall.imgRight);
  game.tap(tabs().find(({ label }) => label === SHOP)!);
  game.shown(limitShopManager);
  // Changing the tab must close the page before it as well as show the new one.
  expect([isHosted(limitShopManager, 'boxLimit'), signManager.isOpen]).toEqual([true, false]);
  game.tap(tabs().find(({ label }) => label === FUNDS)!);
  game.shown(jijinzhuManager);
  expect([isHosted(jijinzhuManager, 'boxFund'), limitShopManager.isOpen]).toEqual([true, false]);
  // Closing the hall must take the hosted window with it.
  game.tap(hall.btnClose);
  expect([welfareManager.isOpen, jijinzhuManager.isOpen, hall.onStage]).toEqual([false, false, false]);

  // Opened by itself, the same shop goes into the recharge frame and not into the hall.
  game.open(limitShopManager);
  expect([rechargeFrame.isOpen, isHosted(limitShopManager, 'boxLimit')]).toEqual([true, false]);
  // The tag belongs to a tab inside the funds window: the hall has to pick the funds page, and
  // that window its tab 2.
  welfareManager.openTag('fund2');
  game.shown(jijinzhuManager);
  expect([titleAt(), jijinzhuManager.view.tabWelfareJiJin.selectedIndex]).toEqual([FUNDS, 2]);
  welfareManager.closeMe();
  // A tag or id that no page answers to leaves the hall closed.
  welfareManager.openTag('nowhere');
  welfareManager.openID(99);
  expect(welfareManager.isOpen).toBe(false);
  welfareManager.openID(2);
  game.shown(SysRef.onlineRwdManager);
});

test('the rules of a page open from the head of the hall', (game) => {
  game.open(SysRef.rewardManager);
  game.wait(1000);
  game.tap(SysRef.welfareManager.view.btnHelp);
  expect(game.shown(IntroPanel.getMe()).onStage).toBe(true);
});

test('a day of the sign-in pays once, and once more for what was paid', (game) => {
  const panel = game.open(SysRef.signManager);
  const before = game.player.count(JADE);
  const [first, second] = panel.listDays.cells;
  game.tap(first);
  closeGains(game);
  expect(game.player.count(JADE) - before).toBe(20);
  game.tap(first);
  // It asks whether to pay.
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  // Any payment of the day opens the second claim here, so the next tap on the same cell pays 20
  // again without asking.
  game.player.paid(SMALL_TIER);
  closeGains(game);
  const paid = game.player.count(JADE);
  game.tap(first);
  closeGains(game);
  expect([game.player.count(JADE) - paid, panel.listDays.array[0].hasGet2]).toEqual([20, true]);
  game.tap(second);
  // Day 2 is not reached yet, so the tap gives a hint instead of a gift.
  expect(game.messages()).toEqual(['再过1天就能领']);
  game.wait(DAY);
  expect(game.open(SysRef.signManager).listDays.array[1].canGet1).toBe(true);
});

test('time in the game brings gifts, each once a day', (game) => {
  const panel = game.open(SysRef.onlineRwdManager);
  const claim = () => {
    game.tap(panel.btnGet);
    closeGains(game);
  };
  const before = game.player.count(GOLD);
  // 125 seconds, a little over the two minutes after which the first gift is due.
  game.wait(125_000);
  claim();
  expect([game.player.count(GOLD) - before, panel.btnGet.visible, panel.listTaken.array.length]).toEqual([
    2000,
    false,
    1,
  ]);
  game.wait(DAY);
  // The list of gifts taken starts empty on the new day.
  expect(game.open(SysRef.onlineRwdManager).listTaken.array).toEqual([]);
});

test('the hunt shows the next gift for time in the game, and leads to it', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  const { boxOnline, imgTipRwd, labState } = game.shown(SysRef.huntHeadManager);
  // Less than two minutes are left at the start, so the clock reads 01 and some seconds.
  expect([boxOnline.visible, imgTipRwd.visible, labState.text]).toEqual([true, false, expect.stringMatching(/^01:/)]);
  game.wait(125_000);
  expect([imgTipRwd.visible, labState.text]).toEqual([true, '可领取']);
  game.tap(boxOnline);
  game.tap(game.shown(SysRef.onlineRwdManager).btnGet);
  closeGains(game);
  expect(imgTipRwd.visible).toBe(false);
});

test('what nobody claimed of seven logins comes by mail, and the next round begins', (game) => {
  const panel = game.open(SysRef.addLoginManager);
  game.tap(panel.btnGet);
  closeGains(game);
  expect(panel.listDays.array[0].hasGet).toBe(true);
  // The first day is already counted, so six waits reach day 7 and the seventh is the eighth
  // login, which closes the round.
  for (let day = 0; day < 7; day++) game.wait(DAY);
  expect(game.open(SysRef.addLoginManager).listDays.array.map(({ hasGet }) => hasGet)).not.toContain(true);
  const letter = postOf(game.player)
    .of(game.player)
    .find(({ title }) => title === '登录有礼');
  expect(letter?.items[0]).toEqual({ itemid: CALLS, itemcount: 5 });
});

test('who looks at a gift ahead stays there when the offer of the day is bought', (game) => {
  const { btnBuy, listDays } = game.open(SysRef.addLoginManager);
  // Index 4 is the fifth day, while the offer bought below belongs to the first. The update after
  // the payment must not move the choice back to today.
  listDays.selectedIndex = 4;
  game.player.paid(game.player.table('mydb_leijidenglu_tbl')[0]['充值类型id|d']);
  game.wait(500);
  expect([btnBuy.disabled, listDays.selectedIndex]).toEqual([true, 4]);
});

test('the offer of a day that is paid after midnight is still the one that was shown', (game) => {
  const { addLoginManager, testRecharge } = SysRef;
  const panel = game.open(addLoginManager);
  game.tap(panel.btnBuy);
  game.shown(testRecharge);
  // The order window stays open over midnight: ordered on day 1, confirmed on day 2.
  game.wait(DAY);
  game.announced(testRecharge);
  game.tap(testRecharge.uiLoader!.view!.btnConfirm);
  game.wait(1000);
  const [letter] = postOf(game.player)
    .of(game.player)
    .filter(({ title }) => title === '晚到的付款');
  const [first] = game.player.table('mydb_leijidenglu_tbl');
  // The letter carries the first day's offer, although the second day's is on sale by now.
  expect(letter.items).toEqual(expect.arrayContaining(asList(first['限时特惠奖励|s'])));
  // The late payment must not use up the offer of the new day.
  expect(panel.btnBuy.disabled).toBe(false);
});

test('days count with a login only: whoever stays away is given nothing for them', (game) => {
  // With the player reported as offline, days pass without a login.
  const away = vi.spyOn(game.player, 'isOnline', 'get').mockReturnValue(false);
  for (let day = 0; day < 8; day++) game.wait(DAY);
  away.mockRestore();
  game.wait(DAY);
  const open = [
    game.open(SysRef.signManager).listDays.array.filter(({ canGet1 }) => canGet1),
    game.open(SysRef.addLoginManager).listDays.array.filter(({ canGet }) => canGet),
  ];
  // Two days count in both lists: the one at the start and the one of the return. Eight days away
  // add nothing.
  expect(open.map(({ length }) => length)).toEqual([2, 2]);
  // Two logins don't fill a round of seven, so no letter may come.
  expect(postOf(game.player).of(game.player)).not.toContainEqual(expect.objectContaining({ title: '登录有礼' }));
});

test('where there are advertisements, one brings a gift of the sign-in again', (game) => {
  const { game: side } = PfApi;
  // The platform object is changed in place: it now claims to have advertisements, and playing one
  // reports success at once.
  Object.defineProperties(PfApi.getMe(), {
    playsAds: { value: true },
    playAD: { value: (adId: number, subId: number) => side.adPlayed({ adId, subId, ret: true }) },
  });
  const panel = game.open(SysRef.signManager);
  const before = game.player.count(JADE);
  for (let i = 0; i < 2; i++) {
    game.tap(panel.listDays.cells[0]);
    closeGains(game);
  }
  // The first tap claims the gift, the second brings it again through the advertisement: 20 + 20 =
  // 40.
  expect([game.player.count(JADE) - before, panel.listDays.array[0].hasGet2]).toEqual([40, true]);
});

test('who need not watch advertisements has a gift again for nothing', (game) => {
  const { signManager } = SysRef;
  const panel = game.open(signManager);
  const claim = () => {
    game.tap(panel.btnClaim);
    closeGains(game);
  };
  claim();
  expect(panel.btnClaim.visible).toBe(false);
  game.player.paid(CALM);
  closeGains(game);
  const before = game.player.count(JADE);
  // The credit is noted before the second claim, as that claim must leave it unchanged.
  const credit = panel.labCredit.text;
  claim();
  expect([game.player.count(JADE) - before, panel.labCredit.text]).toEqual([20, credit]);
});

test('nobody is asked to recharge for a gift while payment is closed', (game) => {
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  const panel = game.open(SysRef.signManager);
  for (let i = 0; i < 2; i++) {
    game.tap(panel.listDays.cells[0]);
    closeGains(game);
  }
  canPay.mockRestore();
  // The second tap gets the plain notice that the gift is claimed, not a question whether to pay.
  expect([MessageBox.getMe().isOpen, game.messages()]).toEqual([false, ['已领取']]);
});
