/*
 * Plays the feature through its panels against a sample player: taps and requests go in, and the
 * tests look at texts, messages, the manager's data and the player's items. Time moves by
 * game.wait, which lets answers arrive and outings run out. Most steps use the buttons; ask goes
 * past them where a request is to be refused or has no button at hand. The test of gift grouping
 * alone needs no game.
 */
import { vi } from 'vitest';
import type { CardFormatManager } from '#game';
import { SkillTips, SysRef } from '#game';
import { relationsOf } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { BeautyChangePanel } from './BeautyChangePanel';
import { BeautyFriendPanel } from './BeautyFriendPanel';
import { BeautyGiftPanel } from './BeautyGiftPanel';
import { BeautyOperPanel } from './BeautyOperPanel';
import { BeautySpotPanel } from './BeautySpotPanel';
import type { BeautyGift } from './beautyGifts';
import { autoChoice, grouped } from './beautyGifts';
import { BeautyOper, Growth } from './beautyRules';
import { BeautyItemTpl } from './tpl/BeautyItemTpl';

const WATER = 661300;
const SILK = 206008;

/** The page under a tab of the pavilion. */
const open = (game: Game, tab: number) => {
  SysRef.beautyManager.openTab(tab);
  game.wait(300);
  return game.shown(SysRef.beautyManager);
};
/**
 * Sends the request directly, so that even what a button would hold back can be tried.
 */
const ask = (game: Game, asked: object): void => {
  SysRef.sendRpcNotice('2.136', asked);
  game.wait(100);
};

test('three tasks befriend a beauty, gifts win her favour, and with it her skill grows', (game) => {
  const { player } = game;
  const { beautyManager } = SysRef;
  open(game, 0);
  const home = game.shown(SysRef.beautyHome);
  game.tap(home.listBeauty.cells[4]);
  expect([home.labName.text, home.boxGrow.visible]).toEqual(['云想', false]);
  // Each deed counts 450 at once, enough for the three tasks claimed below.
  for (const what of ['stagePass', 'friendCount', 'summonTimes']) player.did(what, 450);
  game.wait(100);
  for (let i = 0; i < 3; i++) {
    game.tap(home.listTask.cells[i], 'btnOper');
    game.closeRewards();
    game.wait(300);
  }
  expect([beautyManager.isFriend(5), home.boxGrow.visible, home.labFavour.text]).toEqual([true, true, '好感0级']);
  // Her skill waits for her favour.
  player.gain(`${WATER}_30|${SILK}_40`);
  ask(game, { theoptype: BeautyOper.GROW, parm1: 5, parm2: Growth.SKILL });
  ask(game, { theoptype: BeautyOper.GROW, parm1: 5, parm2: Growth.SKILL });
  // After two requests to grow, the next step of her skill asks for favour level 3, which she
  // lacks, so the button is disabled and says why.
  expect([home.btnSkill.disabled, home.labNeedsSkill.text]).toEqual([true, '需要好感3级']);
  game.tap(home.btnGift);
  const gifts = game.shown(BeautyGiftPanel.getMe());
  const had = player.count(WATER);
  // Nothing is chosen yet, so this tap only brings the message and spends nothing.
  game.tap(gifts.btnSure);
  expect(game.messages().at(-1)).toBe('请先选择道具');
  game.tap(gifts.btnAuto);
  // The automatic choice stops at MOST, which is 20, even though more gifts are in the bag.
  expect(gifts.labCount.text).toBe('20/20');
  game.tap(gifts.btnSure);
  // The gifts lift her favour to 3, the very level that her skill was waiting for.
  expect([player.count(WATER) < had, beautyManager.getBeautyHgLev(5)]).toEqual([true, 3]);
  game.tap(home.btnInfo);
  game.shown(SkillTips.getMe());
});

test('who has no gifts is told so', (game) => {
  const { player } = game;
  open(game, 0);
  const gifts = BeautyGiftPanel.getMe();
  // Pays away the whole stock of each gift item, so that the panel opens with an empty bag.
  for (const { itemId } of BeautyItemTpl.all()) player.pay(`${itemId}_${player.count(itemId)}`);
  game.wait(100);
  gifts.showMe(0, () => {});
  const { btnAuto, listGift } = game.shown(gifts);
  game.tap(btnAuto);
  expect(game.messages().at(-1)).toBe('没有可以自动选择的礼物');
  // They may buy some meanwhile.
  player.gain(`${WATER}_2`);
  game.wait(100);
  // The open panel follows the bag, and giftsOf makes one entry for each piece, so two of one item
  // fill two cells.
  expect(listGift.array).toHaveLength(2);
});

test('gifts go by item, and rare ones never by themselves', () => {
  const gift = (dwBaseId: number, quality: number): BeautyGift => ({
    dwBaseId,
    quality,
    dwCount: 1,
    index: 0,
    addExp: 10,
  });
  const list = [gift(500, 1), gift(900, 4), gift(500, 2), gift(320, 3), gift(400, 3)];
  // Each gift adds 10. The first 500 makes 985, 900 is skipped for its quality of 4, the second
  // 500 makes 995 and 320 makes 1005. That reaches 1000, so 400 is not taken.
  const chosen = autoChoice(list, 975, 1000);
  expect(grouped(chosen)).toEqual([
    { itemid: 320, itemcount: 1 },
    { itemid: 500, itemcount: 2 },
  ]);
});

test('a plan stands by the line-up that names it, and each of its beauties acts in her round', (game) => {
  const { player } = game;
  open(game, 1);
  const plans = game.shown(SysRef.beautyFormat);
  // Cell 1 is plan 1, counted from 0. Seat 1 is left empty on purpose, to show that a gap keeps
  // its 0.
  game.tap(plans.listPlan.cells[1], 'seat0');
  game.tap(game.shown(BeautyOperPanel.getMe()).listBeauty.cells[0], 'act');
  game.wait(100);
  game.tap(plans.listPlan.cells[1], 'seat2');
  game.tap(game.shown(BeautyOperPanel.getMe()).listBeauty.cells[1], 'act');
  game.wait(100);
  const [first, , third] = SysRef.beautyFormat.getBeautys(1);
  expect([first > 0, third > 0, first !== third]).toEqual([true, true, true]);
  // Who moves changes places.
  ask(game, { theoptype: BeautyOper.PLAN, parm1: 1, parm2: 2, parm3: first });
  // The plan was first, 0, third. Putting first into place 2 sends third to place 0 instead of
  // dropping her or listing first twice.
  expect(SysRef.beautyFormat.getBeautys(1)).toEqual([third, 0, first]);

  const man = SysRef.cardFormatManager as CardFormatManager;
  SysRef.beautyChangePanel.showMe({ man, fmtType: 0, beautyplanid: -1 });
  const picker = game.shown(BeautyChangePanel.getMe());
  // Plan 2 has no beauty, so taking it is refused with a message and the picker stays as it is.
  game.tap(picker.listPlan.cells[2], 'btnOper');
  expect(game.messages()).toContain('该方案还没有佳人');
  const chosen: number[] = [];
  const choose = (beautyplanid: number, row: number): void => {
    SysRef.beautyChangePanel.showMe({ man: { setBeauty: (_, plan) => chosen.push(plan) }, fmtType: 0, beautyplanid });
    game.wait(100);
    game.tap(game.shown(BeautyChangePanel.getMe()).listPlan.cells[row], 'btnOper');
  };
  choose(-1, 1);
  choose(1, 1);
  // From no plan, row 1 puts in plan 1; with plan 1 already in use, the same button takes it off,
  // which is told as -1.
  expect(chosen).toEqual([1, -1]);

  player.updateTeam(0, { beautyplan: 1 });
  const record = player.fight(1030);
  const ids = record.beautys!.map(({ itemid }) => itemid);
  // The record has six entries: the three places of the plan in their order, gap included, then
  // three zeros.
  expect(ids).toEqual([third, 0, first, 0, 0, 0]);
  const seats = record.beautys!.map(({ itemcount }) => Number(itemcount));
  const { rounds = [] } = player.fight(1030).newrounds ?? record.newrounds ?? {};
  // The itemcount of an entry is the tmpid under which she acts. Each action becomes a seat from 0
  // to 5, or -1 for a fighter who is no beauty.
  const acting = rounds.map((round) => round!.allaction!.actions!.map(({ tmpid }) => seats.indexOf(tmpid!)));
  // Rounds count from 0: in the first neither of the two acts, in the second the one in seat 0
  // does.
  expect(acting[0].some((seat) => seat === 0 || seat === 2)).toBe(false);
  expect(acting[1]).toContain(0);
  player.updateTeam(0, { beautyplan: -1 });
  expect(player.fight(1030).beautys!.every(({ itemid }) => !itemid)).toBe(true);
});

test('who goes on an outing is away, and brings something home', (game) => {
  const { player } = game;
  open(game, 2);
  const map = game.shown(SysRef.beautyOuting);
  game.tap(map.boxSpot1);
  const outing = game.shown(BeautySpotPanel.getMe());
  game.tap(outing.btnGo);
  game.wait(200);
  const who = SysRef.beautyOuting.whoIsAt(1);
  // The outing at this place lasts an hour; the clock may already have lost a second, so 00:59
  // passes too.
  expect([who > 0, outing.btnGet.visible, /^(01:00|00:59)/.test(outing.labTime.text)]).toEqual([true, false, true]);
  // She is neither welcomed before her time nor sent to a second place while she is out, so place
  // 2 stays empty.
  ask(game, { theoptype: BeautyOper.WELCOME, parm1: who });
  ask(game, { theoptype: BeautyOper.SEND, parm1: who, parm2: 2 });
  expect(SysRef.beautyOuting.whoIsAt(2)).toBe(0);
  expect(game.messages()).toContain('这里已经有人，或者她正在外面');
  // One hour in milliseconds, after which btnGet can be tapped.
  game.wait(3_600_000);
  const had = player.count(WATER);
  game.tap(outing.btnGet);
  game.wait(200);
  expect([player.count(WATER) > had, SysRef.beautyOuting.whoIsAt(1)]).toEqual([true, 0]);
});

test('friends can be visited once a day', (game) => {
  const { player } = game;
  open(game, 2);
  game.tap(game.shown(SysRef.beautyOuting).btnFriends);
  // The new player has no friends, so the panel opens with an empty list.
  expect(game.shown(BeautyFriendPanel.getMe()).listFriend.array).toEqual([]);
  // The robot has no outing to visit, so the request is refused with a message.
  ask(game, { theoptype: BeautyOper.VISIT, targetonlyid: player.robots[0].id });
  expect(game.messages()).toContain('她们刚刚回家了');
});

test('the list stays for the next visit, those who had one at its end', (game) => {
  const { player } = game;
  for (const robot of player.robots.slice(0, 4)) relationsOf(player).befriend(player, robot);
  SysRef.sendRpcNotice('10.1', { btType: 0 });
  open(game, 2);
  game.tap(game.shown(SysRef.beautyOuting).btnFriends);
  const { listFriend } = game.shown(BeautyFriendPanel.getMe());
  const [first, second] = listFriend.array;
  game.tap(listFriend.cells[0], 'btnGo');
  game.closeRewards();
  game.shown(BeautyFriendPanel.getMe());
  // The visited friend moves to the end and can't be visited again. The match also demands the
  // same length, so the list holds just these two.
  expect(listFriend.array).toMatchObject([second, { ...first, show: false }]);
  // At midnight others go out.
  game.wait(12.1 * 3_600_000);
  expect(listFriend.array.map(({ show }) => show)).toEqual([true, true]);
});

test('a visit shortens an outing, and as much happens on it', (game) => {
  const { player } = game;
  const mate = join(game, '夜行人');
  relationsOf(player).befriend(player, mate.player);
  open(game, 2);
  // Chance is pinned to 0, so that what happens on the outing is the same in each run.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  game.tap(game.shown(SysRef.beautyOuting).boxSpot1);
  game.tap(game.shown(BeautySpotPanel.getMe()).btnGo);
  game.wait(200);
  // Looked up anew at each call, so the end before the visit can be compared with the one after
  // it.
  const out = () => SysRef.beautyManager.dataOf(SysRef.beautyOuting.whoIsAt(1))!;
  const { end } = out();
  mate.ask('2.136', { theoptype: BeautyOper.VISIT, targetonlyid: player.id });
  game.wait(100);
  // The visit takes 600 seconds off the end.
  expect(Number(end) - Number(out().end)).toBe(600);
  // 51 minutes: of the hour, 50 minutes are left after the visit, so the outing is over and both
  // adventures must have happened in the shorter time.
  game.wait(3_060_000);
  expect(out().advs).toHaveLength(2);
  random.mockRestore();
});
