/*
 * Plays the window of the limited events as a player would: the tests do deeds, let time pass, tap
 * or send requests, then compare what the tabs, the bag and the messages show. `DRAWS`, `ARRAYS`
 * and `JEWELS` are sub types, by which `id2Open` finds a tab, while `BELL` and `STARS` are entries
 * that a claim names as `mainid`. `game.messages()` gives what was told since it was last asked,
 * which is why whole lists can be compared. The waits between the steps leave time for answers and
 * for windows that close.
 */
import type { GoalTab } from '#game';
import { ActivityType, RandomBoxRwdTip, RDBinder, SysRef, TICKET } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { TreasureUp } from './TreasureUp';

const { LIMIT } = ActivityType;
const DRAWS = 44;
const ARRAYS = 82;
const JEWELS = 100;
const HUB_DOT = 319;
/** The entry of the draws. */
const BELL = 64910001;
/** The entry of heroes' stars. */
const STARS = 65124001;
/** Comes with a ticket as the first gift of the bell. */
const BOTTLE = 207006;
const GEAR = 110010;

const frame = () => SysRef.bottomViewManager.bottomViewArr.find(({ mainIconData }) => mainIconData.tpl.id === 7)!;
const strip = () => frame().uiLoader!.view!.zhujiemianTab;
/**
 * A name that is not in the strip gives no cell, since `findIndex` then answers -1. The strip is
 * looked up anew at each call, so a list that was filled again does no harm.
 */
const tabOf = (name: string) => strip().cells[strip().array.findIndex(({ info }) => info.text === name)];
/**
 * Asks for the hub as the sender of the dot, so one that another manager lights under the same
 * number does not count.
 */
const isLit = () => RDBinder.hasSender(SysRef.limitManager, HUB_DOT);
/**
 * The cast names only what the tests read of a goal tab: its list, with the count of each goal and
 * whether it was claimed.
 */
const goalTab = (game: Game, subType: number) =>
  game.shown(SysRef.limitManager.id2Open[LIMIT][subType]) as never as {
    readonly listRwd: { getCell(i: number): never; readonly array: readonly { count: number; hasGet: boolean }[] };
  };

test('red dots lead from the city to a goal, and go with its claim', (game) => {
  // Free draws wait from the beginning.
  expect(isLit()).toBe(true);
  game.player.did('summonTimes', 10);
  // The deed is answered a little later; the offer that it brings must be there before it can be
  // closed.
  game.wait(100);
  // So many draws bring an offer, too.
  SysRef.hitRwdManager.closeMe();
  game.wait(500);
  game.tap(frame().mainIconData.btn);
  game.shown(SysRef.limitManager);
  const tab = tabOf('钟声有礼');
  expect(tab.nodes.dot.visible).toBe(true);
  game.tap(tab);
  const { listRwd } = goalTab(game, DRAWS);
  const before = game.player.count(TICKET);
  game.tap(listRwd.getCell(0), 'get');
  expect(game.player.count(TICKET)).toBe(before + 1);
  // A claimed goal sinks to the end of the list, so the last two are one still unclaimed and the
  // one just taken.
  expect(listRwd.array.map(({ hasGet }) => hasGet).slice(-2)).toEqual([false, true]);
  expect(tabOf('钟声有礼').nodes.dot.visible).toBe(false);
});

test('an event that ends while it is open says so, and another one takes its place', (game) => {
  game.player.did('summonTimes', 10);
  SysRef.limitManager.jumpToBottomView(LIMIT, DRAWS);
  goalTab(game, DRAWS);
  // The same news as before with just the bell left out: an entry that is missing from `subid` is
  // over.
  const infos = SysRef.bottomViewManager.activities.infos.map((info) => ({
    ...info,
    subid: info.subid.filter((id) => id !== BELL),
  }));
  game.receive('28.4', { infos });
  expect(game.messages()).toEqual(['钟声有礼已结束']);
  expect(SysRef.limitManager.id2Open[LIMIT][DRAWS].isOpen).toBe(false);
  // The hub itself stays open; only the tab of the event has gone.
  game.shown(SysRef.limitManager);
});

test('an event that is over lights no dot in the hub, whatever was left there to do', (game) => {
  // The dragon waits for jade, and a rope into the clouds is free.
  game.player.gain('701002_5000');
  game.player.paid(67010304);
  game.open(SysRef.limitManager);
  SysRef.limitManager.closeMe();
  game.wait(500);
  expect(isLit()).toBe(true);
  // Only the bell is left, and `reddot` is 0, so what still lights the hub could come only from
  // events that are over.
  const infos = SysRef.bottomViewManager.activities.infos.map((info) => ({ ...info, reddot: 0, subid: [BELL] }));
  game.receive('28.4', { infos });
  expect(isLit()).toBe(false);
  // News that arrives after the end must not light the dot again.
  game.receive('2.93', { freetime: 0 });
  expect(isLit()).toBe(false);
});

test('what is claimed after midnight is refused aloud; the new day closes the window', (game) => {
  game.player.did('summonTimes', 10);
  const week = 7 * 24 * 3_600_000;
  game.open(SysRef.limitManager);
  game.wait(week);
  expect(SysRef.limitManager.isOpen).toBe(false);
  // Throws away what was told during the week, as the next expectation compares the complete list.
  game.messages();
  // The bell is running in the new week, but the ten draws from before no longer count: the
  // refusal speaks of the goal, not of the event. The request below names an entry that is not
  // running and gets the other answer.
  SysRef.sendRpcNotice('28.12', { mainid: BELL, subid: 1 });
  game.wait(100);
  expect(game.messages()).toEqual(['尚未达成领取条件']);
  SysRef.sendRpcNotice('28.12', { mainid: 1, subid: 1 });
  game.wait(100);
  expect(game.messages()).toEqual(['活动尚未开启']);
});

test('the operators can block an event of the hub, but not the hub', (game) => {
  game.receive('28.122', { blocktypes: [LIMIT], blockids: [BELL] });
  game.open(SysRef.limitManager);
  game.wait(100);
  const names = () => strip().array.map(({ info }) => info.text);
  expect([names().includes('钟声有礼'), names().includes('异宝提升')]).toEqual([false, true]);
  // Empty news lifts the block, and the bell comes back when the window is opened again.
  game.receive('28.122', {});
  game.open(SysRef.limitManager);
  game.wait(100);
  expect(names()).toContain('钟声有礼');
});

test('what is still hidden from a player lights nothing', (game) => {
  game.player.did('arrayTrain', 9);
  // Asks the server for the events anew each time, so that the tip rests on the player's level of
  // that moment.
  const waits = () => {
    SysRef.sendRpcNotice('28.11', { mainid: LIMIT });
    game.wait(100);
    return SysRef.limitManager.getSubTip(LIMIT, ARRAYS);
  };
  expect(waits()).toBe(true);
  // Redefines the level on this one player, which works even where a plain assignment would not.
  Object.defineProperty(game.player, 'level', { value: 20 });
  expect(waits()).toBe(false);
});

test('a bag with a place for half of a gift takes none of it, and the gift waits', (game) => {
  const { player } = game;
  player.did('summonTimes', 10);
  // With no ticket and no bottle left, neither can join a pile that is there already: the gift
  // needs two places, and the tickets counted later start at 0.
  player.pay(`${TICKET}_${player.count(TICKET)}|${BOTTLE}_${player.count(BOTTLE)}`);
  // Stops when two more pieces no longer fit, which leaves one place: enough for half of the gift.
  while (player.hasRoom(GEAR, 2)) player.gain(`${GEAR}_1`);
  // One hero too many takes no place from things.
  Object.assign(player.heroPlaces, { size: player.heroes.size - 1 });
  const claim = () => {
    SysRef.sendRpcNotice('28.12', { mainid: BELL, subid: 1 });
    game.wait(100);
    return player.count(TICKET);
  };
  // The claim stands first in the array because it has to run before the messages are read.
  expect([claim(), game.messages()]).toEqual([0, ['背包或英雄位不足，请先整理']]);
  // Frees the second place. The first claim then brings the ticket, and the one after it adds
  // nothing, so both count 1.
  player.pay(`${GEAR}_1`);
  expect([claim(), claim()]).toEqual([1, 1]);
});

test('a gift that can be had five times is given as often as its goal was reached, however many are asked for', (game) => {
  const { player } = game;
  const before = player.count(TICKET);
  player.did('star5', 2);
  const claim = (num: number) => {
    SysRef.sendRpcNotice('28.12', { mainid: STARS, subid: 1, num });
    game.wait(100);
    return player.count(TICKET) - before;
  };
  // The goal was reached twice. Asking for five gives nothing, asking for two gives both, and one
  // more finds none left, so the total goes 0, 2, 2.
  expect([claim(5), claim(2), claim(1)]).toEqual([0, 2, 2]);
});

test('upgrades are counted while the window is closed', (game) => {
  game.player.did('jewelUp', 6);
  SysRef.limitManager.jumpToBottomView(LIMIT, JEWELS);
  const { listRwd } = goalTab(game, JEWELS);
  // All six goals look at the same count, whatever each of them needs.
  expect(listRwd.array.map(({ count }) => count)).toEqual([6, 6, 6, 6, 6, 6]);
  game.tap(listRwd.getCell(0), 'get');
  game.closeRewards();
  game.wait(500);
  // Six upgrades were enough for one goal only, so nothing is due after its claim.
  expect(SysRef.limitManager.getSubTip(LIMIT, JEWELS)).toBe(false);
});

test('keys open chests, the first one a day is free, and the hero lies in one of forty at the latest', (game) => {
  const KEY = 209202;
  // Leaves room for all the heroes that may come out of the chests, so that no draw fails for want
  // of places.
  game.player.heroPlaces.size = 500;
  SysRef.limitManager.jumpToBottomView(LIMIT, 49);
  const panel = game.shown(SysRef.limitManager.id2Open[LIMIT][49] as TreasureUp);
  game.tap(panel.listItems.getCell(1)!);
  // While the free chest waits, the dot takes the place of the price.
  expect([panel.onceBox.visible, panel.freedot.visible]).toEqual([false, true]);
  game.tap(panel.imgChest);
  expect(game.shown(RandomBoxRwdTip.getMe()).list1.array).toHaveLength(3);
  RandomBoxRwdTip.getMe().closeMe();
  const seeResult = (): void => {
    game.wait(1500);
    game.closeRewards();
    game.wait(500);
  };
  game.tap(panel.btnOnce);
  seeResult();
  // The second cell was tapped, so the request carries 58, the second of the pools 57, 58 and 59.
  // The price shows again, as the free chest is used up.
  expect([game.sent('3.62'), panel.onceBox.visible]).toEqual([[{ choukatype: 58, counttype: 0 }], true]);
  // Fills up to exactly 40 keys, whatever the player had: four draws of ten use them all.
  game.player.gain(`${KEY}_${40 - game.player.count(KEY)}`);
  const dot = (): boolean[] => {
    const { redType } = strip().array.find(({ info }) => info.text === '寻宝加倍')!.info;
    return [RDBinder.isOn(redType), RDBinder.isWaiting(redType)];
  };
  game.wait(500);
  expect(dot()).toEqual([true, false]);
  // The last two digits of a `cardid` are the stars, so dividing by 100 finds the hero at any
  // number of them.
  const owned = () => [...game.player.heroes.values()].filter(({ cardid }) => Math.floor(cardid / 100) === 2003).length;
  const had = owned();
  for (let i = 0; i < 4; i++) {
    game.tap(panel.btnRecovery);
    seeResult();
  }
  // No keys are left after the four draws, and with them both kinds of dot go out.
  expect([owned() > had, game.player.count(KEY), ...dot()]).toEqual([true, 0, false, false]);
  game.tap(panel.btnOnce);
  expect(game.messages()).toContain('道具不足');
});

test('each hero who comes is collected once', (game) => {
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 123);
  const page = SysRef.limitManager.id2Open[ActivityType.LIMIT][123] as unknown as GoalTab;
  game.shown(page);
  // Heroes may have been counted before, so only the growth from here on is compared.
  const { count } = page.goals[0];
  const grown: number[] = [];
  for (const heroes of ['516003_2|516006_1', '516003_1']) {
    game.player.gain(heroes);
    game.wait(500);
    grown.push(page.goals[0].count - count);
  }
  // Three heroes come at first, but two of them are the same, so the count grows by 2; one more of
  // those adds nothing.
  expect(grown).toEqual([2, 2]);
});

test('a hero who has fallen back and rises again has had those stars', (game) => {
  const { player } = game;
  // Needs a hero with five stars, so that the first step below is a real rise to six.
  const { cardonlyid } = [...player.heroes.values()].find(({ cardid }) => cardid % 100 === 5)!;
  const sign = Math.floor(player.heroes.get(cardonlyid)!.cardid / 100);
  const before = player.done('star6');
  for (const star of [6, 5, 6]) player.updateHero({ cardonlyid, cardid: 100 * sign + star });
  // The rise from 5 to 6 counts. The fall keeps 6 as the highest, so the second rise finds no new
  // star: one in all.
  expect(player.done('star6') - before).toBe(1);
});
