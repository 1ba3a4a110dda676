/*
 * Plays the activity through its panels as a player would and checks the messages, labels and item
 * counts that result. The first test is one long run whose steps build on each other: wish, free
 * call, thirty paid calls, then a claimed goal. Another compares two tables without opening a
 * panel.
 */
import { CardTableGift, CardTableRwd, GameAction, GetWayTip, ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { PetOptionalBagPanel } from './PetOptionalBagPanel';

const TYPE = 56;
const DRAW = 138;
const TASKS = 191;
const WHISTLE = 670160;
const PIECES = 190201;

test('the pet that is wished for comes at the latest after so many calls', (game) => {
  const { player } = game;
  SysRef.petOptional.jumpToBottomView(TYPE, DRAW);
  const glade = game.shown(SysRef.petOptional.petOptional);
  // No pet is wished for yet, so this tap brings the message and the panel to choose in.
  game.tap(glade.btnOne);
  expect(game.messages()).toEqual(['请先选择心愿灵宠']);
  const { btnSure, listFmt } = game.shown(PetOptionalBagPanel.getMe());
  game.tap(listFmt.getCell(1)!);
  game.tap(btnSure);
  game.wait(500);
  expect([glade.labName.text, glade.labNum.text]).toEqual(['苇跃', '30']);
  game.tap(glade.btnGift);
  expect(game.shown(CardTableGift.getMe()).listGift.array).toHaveLength(5);
  CardTableGift.getMe().closeMe();
  // Once a day it costs nothing.
  player.pay(`${WHISTLE}_${player.count(WHISTLE)}`);
  game.wait(100);
  game.tap(glade.btnTen);
  expect(game.messages()).toEqual(['道具不足']);
  GetWayTip.getMe().closeMe();
  // The whistles are gone, yet this call goes through as the free one. It counts as the first of
  // the 31 checked below.
  game.tap(glade.btnOne);
  game.wait(3000);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  player.gain(`${WHISTLE}_30`);
  game.wait(100);
  // Taken after the free call, so pieces won by that call can't help the check.
  const before = player.count(PIECES);
  for (let i = 0; i < 3; i++) {
    game.tap(glade.btnTen);
    // A tap ends the hopping.
    game.tap(glade.boxSkip);
    game.shown(ItemGetPanel.getMe());
    game.closeRewards();
    game.wait(300);
  }
  // Three rounds of ten reach the guarantee of 30, so the pet must have come at least once with
  // its 30 pieces.
  expect(player.count(PIECES) - before).toBeGreaterThanOrEqual(30);
  // 1 free call and 3 * 10 paid ones make 31.
  expect([player.count(WHISTLE) < 30, glade.labPro.text]).toEqual([true, '31/10']);
  game.tap(glade.imgItem);
  game.tap(game.shown(CardTableRwd.getMe()).listRwd.getCell(0)!);
  game.wait(300);
  // Claiming moves on to the next goal, 25, while the count of calls stays.
  expect(glade.labPro.text).toBe('31/25');
});

test('each pet that comes to the whistle brings all that wakes it', ({ player }) => {
  const wishes = player.table('mydb_zhanlingzixuan_tbl').map((row) => row['战灵碎片id|s']);
  const prices = player.table('mydb_pet_tbl').map((row) => row['激活消耗|s']);
  // Item and count are compared as one text, so a wish with the right pieces but another number
  // would be listed here.
  expect(wishes.filter((pieces) => !prices.includes(pieces))).toEqual([]);
});

test('what is done elsewhere leaves footprints', (game) => {
  SysRef.petOptional.jumpToBottomView(TYPE, TASKS);
  const { itemCount, listRwd } = game.shown(SysRef.petOptional.petOptionalTask);
  game.player.did('quickHunt', 6);
  game.player.gain(`${WHISTLE}_3`);
  game.wait(100);
  // The panel is already open when the whistles are gained, so the label has to follow by itself.
  expect(itemCount.nodes.count.text).toBe(`${game.player.count(WHISTLE)}`);
  expect(listRwd.array.find(({ tpl }) => tpl.param1 === 6)?.canGet).toBe(true);
});

test('who lacks whistles is led to what earns them', (game) => {
  GameAction.doAction(1174, { value: `${WHISTLE}` });
  game.shown(SysRef.petOptional.petOptionalTask);
});
