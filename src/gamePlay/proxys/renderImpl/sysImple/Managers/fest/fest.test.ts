/*
 * Plays the festival windows through a game with a simulated player: a test sets the player up
 * through deeds, gains and payments, opens a tab by its main and sub id, taps, and compares what
 * the panel shows with the messages sent. Tabs are looked up in id2Open after the jump, while
 * singletons such as FestDiscJLManager come from getMe. The waits between taps matter, as answers
 * and windows arrive later. The order within a test counts as well, since the player's deeds and
 * items carry on from step to step.
 */
import { afterEach, vi } from 'vitest';
import { GetWayTip, ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { FestDiscJLManager } from './FestDiscJLManager';
import type { FestDiscManager } from './FestDiscManager';
import { FestDiscMBManager } from './FestDiscMBManager';
import type { FestShopAct } from './FestShopAct';
import { FestSmRwdPanel } from './FestSmRwdPanel';
import type { FestSummonAct } from './FestSummonAct';
import { FestType } from './FestType';
import { Claim } from './festTasks';

/**
 * Main ids of the two festivals. With a sub type they form the path to a tab, as in
 * id2Open[FEST][WHEEL].
 */
const FEST = 11;
const SECOND = 45;
const WHEEL = 87;

// Runs after a failed test, too, so a mocked Math.random or hasRoom can't leak into the next one.
afterEach(() => void vi.restoreAllMocks());

// Thirty summons are there before the tab opens, so they count from the start. They are measured
// against 10 at first and against 30 once the first goal is claimed, while that goal sinks behind
// the other five.
test('whoever rings the bell at a festival gets its gifts, the claimable ones first', (game) => {
  const { festActManager: window } = SysRef;
  game.player.did('summonTimes', 30);
  window.jumpToBottomView(FEST, FestType.SUMMON_ACT);
  const bell = window.id2Open[FEST][FestType.SUMMON_ACT] as FestSummonAct;
  const panel = game.shown(bell);
  expect([panel.labPro.text, panel.imgTip.visible]).toEqual(['30/10', true]);
  game.tap(panel.imgItem);
  const goals = game.shown(FestSmRwdPanel.getMe());
  // Read anew at each call, because the list is in another order after a claim.
  const order = () => goals.lisgRwd.array.map(({ tpl }) => tpl.subID);
  expect(order()).toEqual([1, 2, 3, 4, 5, 6]);
  game.tap(goals.lisgRwd.getCell(0)!, 'get');
  expect(game.sent('28.12')).toMatchObject([{ subid: 1 }]);
  game.wait(200);
  expect([order(), panel.labPro.text]).toEqual([[2, 3, 4, 5, 6, 1], '30/30']);
});

// Both festivals have an adventure tab, but the one of the second opens as adventureBAct. Its twin
// and the window of the first festival have to stay closed.
test('each festival has tabs of its own, the second one only in the frame of its icon', (game) => {
  const { adventureAct, adventureBAct, festActManager, festBAct } = SysRef;
  expect(Object.keys(festBAct.id2Open[SECOND])).toEqual(expect.arrayContaining(['2', '5', '6', '65']));
  festBAct.jumpToBottomView(SECOND, FestType.ADVENTURE);
  game.shown(adventureBAct);
  expect([adventureAct.isOpen, festActManager.isOpen]).toEqual([false, false]);
});

test('a cord catches one of twelve prizes of the player’s choice; after the big one others can be chosen', (game) => {
  const CORD = 673820;
  const { festActManager: window } = SysRef;
  const { player } = game;
  // Pays away whatever cords the player starts with, so that only the free draw is left and later
  // counts begin at zero.
  player.pay(`${CORD}_${player.count(CORD)}`);
  window.jumpToBottomView(FEST, WHEEL);
  const wheel = game.shown(window.id2Open[FEST][WHEEL] as FestDiscManager);
  expect([wheel.btnFRJL.visible, wheel.btnGet1.visible, wheel.imgTipFree.visible]).toEqual([true, false, true]);

  // Taps 13 prizes for 12 plates: one is big, two are second and nine are normal. The second tap
  // on the big tier is one too many and brings the only message that the tier is full; the choice
  // still goes through.
  const fill = (): void => {
    game.tap(wheel.btnFRJL);
    const choice = game.shown(FestDiscJLManager.getMe());
    for (const [tier, count] of [
      [choice.tier1, 2],
      [choice.tier2, 2],
      [choice.tier3, 9],
    ] as const)
      for (let i = 0; i < count; i++) game.tap(tier.nodes.listItems.getCell(i)!);
    game.tap(choice.btnSure);
    game.wait(200);
  };
  fill();
  expect([game.messages(), FestDiscJLManager.getMe().isOpen]).toEqual([['这一档已经选满'], false]);
  // Before the first draw the label shows the whole 50 draws that bring the big prize at the
  // latest.
  expect([wheel.btnFRJL.visible, wheel.btnGet1.visible, wheel.labFree.visible, wheel.labStr.text]).toEqual([
    ...[false, true, true, '50'],
  ]);

  // With the big prize at once, the wheel would be empty again.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.999);
  // The first tap uses the free draw. The second comes while that is still under way and may only
  // bring the message to wait.
  game.tap(wheel.btnGet1);
  game.tap(wheel.btnGet1);
  expect(game.messages()).toEqual(['请稍候']);
  game.wait(1600);
  luck.mockRestore();
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
  game.closeRewards();
  // The free draw is used up and there are no cords, so ten draws are refused and a window shows
  // where to get some.
  game.tap(wheel.btnGet10);
  expect(game.messages()).toEqual(['抽奖道具不足']);
  game.shown(GetWayTip.getMe());
  GetWayTip.getMe().closeMe();
  game.wait(500);

  // Closing the window in the middle of a draw must not swallow the prize: it is shown all the
  // same.
  player.gain(`${CORD}_1`);
  game.tap(wheel.btnGet1);
  window.closeMe();
  game.wait(200);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
  game.closeRewards();
  window.jumpToBottomView(FEST, WHEEL);
  game.shown(window.id2Open[FEST][WHEEL] as FestDiscManager);
  player.gain(`${CORD}_50`);
  // A full bag has to stop the draw before anything is paid, which the untouched 50 cords prove.
  const room = vi.spyOn(player, 'hasRoom').mockReturnValue(false);
  game.tap(wheel.btnGet10);
  expect([game.messages(), player.count(CORD)]).toEqual([['背包空间不足，请先整理背包'], 50]);
  room.mockRestore();
  // Two draws are behind the player, the free one and one by cord. Four full tens lead to 42, and
  // the fifth stops after eight more, so 48 of the 50 cords are used. The loop ends when the
  // button for choosing is back; the limit of five keeps it from running on if that never happens.
  for (let i = 0; i < 5 && !wheel.btnFRJL.visible; i++) {
    game.tap(wheel.btnGet10);
    game.wait(2000);
    expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(1);
    game.closeRewards();
    game.wait(300);
  }
  // It comes at the latest with the fiftieth draw, the eighth of the last ten: two cords are left.
  expect([wheel.btnFRJL.visible, player.count(CORD)]).toEqual([true, 2]);
  // The wheel takes a second choice only because the big prize has emptied it.
  fill();
  expect(wheel.btnGet10.visible).toBe(true);

  game.tap(wheel.btnLibao);
  const goals = game.shown(FestDiscMBManager.getMe());
  game.wait(100);
  game.tap(goals.listItem.getCell(0)!, 'get');
  game.wait(200);
  // Once claimed, the goal of 10 draws moves from the first place to the last.
  expect(goals.listItem.array.at(-1)).toMatchObject({ hasGet: true, tpl: { param1: 10 } });
});

// Using 12 of an item, hunting and tower fights finish one request of each source. Only the first
// kind is claimed by 28.80 and the daily one by 9.11, so both are expected exactly once.
test('requests come from three sources, each claimed in its own way, and fill the chests', (game) => {
  const { player } = game;
  const requests = SysRef.festActManager._festTomb;
  SysRef.festActManager.jumpToBottomView(FEST, FestType.TOMB);
  const panel = game.shown(requests);
  player.gain('209102_40');
  player.pay('209102_12');
  player.did('quickHunt', 10);
  player.did('towerFight', 5);
  // Other tasks of the day are no requests.
  player.did('dailyTask', 3);
  game.wait(200);
  // Chests count claimed requests, not finished ones: three are ready here, yet the first chest is
  // still shut.
  expect(panel.road.stops[0].dataSource.canGet).toBe(false);
  const ready = () => panel.listTask.array.filter(({ canget, isget }) => canget && !isget);
  expect(ready().map(({ type }) => type)).toEqual([Claim.USE, Claim.DAILY, Claim.EVENT]);
  // Taps the first cell three times, as a claimed request leaves that place to the next one that
  // is ready. The rewards have to be closed in between.
  for (let i = 0; i < 3; i++) {
    game.tap(panel.listTask.getCell(0)!, 'btnGet');
    game.wait(300);
    game.closeRewards();
    game.wait(300);
  }
  expect([ready(), game.sent('28.80'), game.sent('9.11').length]).toEqual([[], [{ nindex: 67384001 }], 1]);
  // Three are done with: the first chest opens, the next one only shows what it holds.
  game.tap(panel.road.stops[0]);
  game.wait(300);
  game.closeRewards();
  game.wait(300);
  expect(panel.road.stops.map(({ dataSource }) => dataSource.hasGet)).toEqual([true, false, false, false, false]);
  game.tap(panel.road.stops[1]);
  expect([panel.boxPreview.visible, panel.labPreview.text]).toEqual([true, '完成8件可得']);
});

// The fights happen before the tab is opened and still count. A single claim isn't enough for the
// first chest, so tapping that one only shows its contents.
test('whoever does something around the marsh claims it, and is led to the rest', (game) => {
  const { player } = game;
  const hunt = SysRef.festActManager._huntTask;
  player.did('arenaFight', 5);
  SysRef.festActManager.jumpToBottomView(FEST, FestType.HUNTTASK);
  const panel = game.shown(hunt);
  expect(panel.listTask.array[0]).toMatchObject({ pro: 5, con: 5, got: false });
  // Fights bring points of a pass, too.
  game.messages();
  game.tap(panel.listTask.getCell(0)!, 'oper');
  expect([game.sent('28.88'), game.messages()]).toEqual([[{ taskid: 67384024 }], []]);
  game.wait(200);
  expect(panel.listTask.array.at(-1)).toMatchObject({ got: true });
  game.closeRewards();
  game.wait(300);
  game.tap(panel.road.stops[0]);
  expect(panel.boxPreview.visible).toBe(true);
});

// Keeps the id of the first pack, takes it without paying, and expects to find the same id at the
// end of the list.
test('packs that are sold out sink; one without a price in money is free', (game) => {
  SysRef.festActManager.jumpToBottomView(FEST, FestType.SHOP);
  const panel = game.shown(SysRef.festActManager.id2Open[FEST][FestType.SHOP] as FestShopAct);
  const order = () => panel.listRwds.array.map(({ tpl }) => tpl.id);
  const [free] = order();
  game.tap(panel.listRwds.getCell(0)!, 'done');
  game.wait(300);
  expect(order().at(-1)).toBe(free);
});
