import { ActivityType, CardTableGift, CardTool, MyLogicData, SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { JewTargetTip } from './JewTargetTip';

const { LIMIT } = ActivityType;
const OWN = 181001;
const OTHER = 181005;
const TARGET = 181011;
const INCENSE = 649320;

/** A treasure of the bag with a level. */
const own = (game: Game, kind: number, gemstoneID: number) => {
  game.player.gain(`${kind}_1`);
  const { i64ItemID } = game.player.pilesOf(kind).at(-1)!;
  game.player.changeItem(i64ItemID, { gemstoneID });
  game.wait(100);
  return i64ItemID;
};
const pick = (game: Game, kind: number): void => {
  const { listBag } = game.shown(JewTargetTip.getMe());
  const index = listBag.array.findIndex(({ dwBaseId }) => dwBaseId === kind);
  listBag.scrollTo(index);
  game.wait(50);
  game.tap(listBag.getCell(index)!);
  game.wait(500);
};

test('a treasure becomes another one with its level, if the player keeps it', (game) => {
  const treasure = own(game, OWN, 7);
  SysRef.limitManager.jumpToBottomView(LIMIT, 46);
  const panel = game.shown(SysRef.jewTransAct);
  const change = (): void => {
    game.tap(panel.btnBag);
    pick(game, OWN);
    game.tap(panel.boxTarget);
    pick(game, OTHER);
    game.tap(panel.btnTrans);
    game.wait(200);
  };
  change();
  expect(game.messages()).toEqual(['材料不足']);
  // Packs bring more, and the choice stands.
  game.shown(CardTableGift.getMe());
  CardTableGift.getMe().closeMe();
  game.wait(500);
  game.player.gain(`${INCENSE}_12`);
  game.wait(100);
  game.tap(panel.btnTrans);
  game.wait(200);
  expect([panel.boxDone.visible, game.player.count(INCENSE)]).toEqual([true, 6]);
  game.tap(panel.btnCancel);
  game.wait(200);
  expect([game.player.count(OWN), panel.boxDone.visible]).toEqual([1, false]);
  change();
  game.messages();
  // What a hero wears by now stays as it is, and the result waits.
  game.player.putOn(treasure, CardTool.getCards()[0].OnlyID);
  game.tap(panel.btnDone);
  game.wait(200);
  expect([game.messages(), panel.boxDone.visible]).toEqual([['异宝不存在'], true]);
  game.player.takeOff(treasure);
  game.tap(panel.btnDone);
  game.wait(200);
  expect([game.player.count(OWN), game.player.pilesOf(OTHER).map(({ gemstoneID }) => gemstoneID)]).toEqual([0, [7]]);
});

test('who takes a treasure apart before its change is settled has the price back', (game) => {
  const treasure = own(game, OWN, 0);
  game.player.gain(`${INCENSE}_6`);
  SysRef.sendRpcNotice('28.70', { itemOnlyId: treasure, targetId: OTHER });
  SysRef.sendRpcNotice('3.108', { itemonlyids: [treasure] });
  game.wait(300);
  expect([game.player.count(OWN), game.player.count(INCENSE)]).toEqual([0, 0]);
  SysRef.sendRpcNotice('28.71', { giveup: true });
  game.wait(300);
  const [back] = postOf(game.player).of(game.player).at(-1)!.items;
  expect([back.itemid, Number(back.itemcount)]).toEqual([INCENSE, 6]);
});

test('the level of an old treasure goes to a new one', (game) => {
  own(game, OWN, 5);
  SysRef.limitManager.jumpToBottomView(LIMIT, 66);
  const panel = game.shown(SysRef.limitJewTransAct);
  game.tap(panel.listWaiting.getCell(0)!);
  game.tap(panel.btnTrans);
  expect(game.messages()).toEqual(['没有可转换的异宝']);
  own(game, TARGET, 0);
  game.tap(panel.btnTrans);
  expect([game.messages(), game.sent('28.93')]).toEqual([['换主香不足'], []]);
  game.shown(SysRef.getWayTip);
  SysRef.getWayTip.closeMe();
  game.player.gain(`${INCENSE}_6`);
  game.wait(100);
  game.tap(panel.btnTrans);
  game.wait(300);
  const levels = [OWN, TARGET].map((kind) => game.player.pilesOf(kind)[0].gemstoneID);
  expect([levels, game.player.count(INCENSE)]).toEqual([[0, 5], 0]);
  game.closeRewards();
});

test('a level that was handed on is there as soon as the server says so, without word of the items', (game) => {
  const srcitemonlyid = own(game, OWN, 5);
  const targetitemonlyid = own(game, TARGET, 0);
  SysRef.limitManager.jumpToBottomView(LIMIT, 66);
  game.shown(SysRef.limitJewTransAct);
  game.receive('28.93', { srcitemonlyid, targetitemonlyid, srcitemnewlev: 0, taritemnewlev: 5 });
  const { items } = MyLogicData.data.bag;
  expect([srcitemonlyid, targetitemonlyid].map((id) => items[`${id}`].param1)).toEqual([0, 5]);
  game.closeRewards();
});

test('treasures are changed from the level on at which players see the events', (game) => {
  const source = own(game, OWN, 5);
  const copy = own(game, TARGET, 0);
  game.player.gain(`${INCENSE}_20`);
  Object.defineProperty(game.player, 'level', { value: 64 });
  SysRef.sendRpcNotice('28.70', { itemOnlyId: source, targetId: OTHER });
  SysRef.sendRpcNotice('28.93', { srcitemonlyid: source, targetitemonlyid: copy });
  game.wait(200);
  const { gemstoneID: level } = game.player.item(source)!;
  expect([level, game.player.count(INCENSE)]).toEqual([5, 20]);
});

test('who never pays has a stick of incense a day', (game) => {
  const FREE = 64932005;
  SysRef.limitManager.jumpToBottomView(LIMIT, 46);
  const { imgTipGift } = game.shown(SysRef.jewTransAct);
  expect(imgTipGift.visible).toBe(true);
  const before = game.player.count(INCENSE);
  SysRef.sendRpcNotice('28.16', { recharindex: FREE });
  game.wait(200);
  expect([game.player.count(INCENSE) - before, imgTipGift.visible]).toEqual([1, false]);
});

test('a treasure that was only picked stays picked at midnight', (game) => {
  own(game, OWN, 7);
  SysRef.limitManager.jumpToBottomView(LIMIT, 46);
  game.tap(game.shown(SysRef.jewTransAct).btnBag);
  pick(game, OWN);
  game.receive('28.29');
  game.wait(500);
  expect(game.shown(SysRef.jewTransAct).imgThing0.visible).toBe(true);
});

test('who lacks incense to hand on a level is led to where it is sold', (game) => {
  SysRef.limitManager.jumpToBottomView(LIMIT, 66);
  SysRef.getWayTip.openID(INCENSE);
  game.tap(game.shown(SysRef.getWayTip).listWay.getCell(0)!, 'btnGoto');
  game.shown(SysRef.jewTransAct);
});
