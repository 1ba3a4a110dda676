/*
 * Plays the draw through its real windows against the sample server. The first test follows one
 * pool from an empty table through draw, log and claim to the next table; the second leaves during
 * a draw and comes back. The steps build on each other, since lantern counts carry over, and the
 * waits give messages and card turning time to finish.
 */
import { RDBinder, SysRef } from '#game';
import { expect, test } from '#test';
import { QixiLootReward } from './QixiLootReward';

const LANTERN = 673080;
const GILDED = 673081;

test('cards are turned one after another, and what they show waits to be taken', (game) => {
  const { player } = game;
  const { bottomViewManager, festActManager, qixiLoot } = SysRef;
  // Spends whatever lanterns the player starts with, so that the table begins empty.
  player.pay(`${LANTERN}_${player.count(LANTERN)}`);
  festActManager.jumpToBottomView(11, 101);
  const table = game.shown(qixiLoot);
  expect([table.listItemCard.array.length, table.btnSure.disabled]).toEqual([0, true]);
  player.gain(`${LANTERN}_3`);
  game.wait(50);
  expect([table.listItemCard.array.length, table.btnSure.label, table.imgTipTab0.visible]).toEqual([3, '翻牌', false]);
  player.gain(`${LANTERN}_9`);
  game.wait(50);
  // Twelve lanterns are held now, but a table has no more than eight cards; the dot that three
  // didn't light is on.
  expect([table.listItemCard.array.length, table.imgTipTab0.visible]).toEqual([8, true]);
  // The server's list of dots doesn't put it out.
  SysRef.sendRpcNotice('28.11', { mainid: 11 });
  game.wait(200);
  const key = bottomViewManager.getSubKey(174, '101');
  const tab = bottomViewManager.bottomViewArr
    .flatMap(({ subBtnInfo }) => subBtnInfo)
    .find(({ subKey }) => subKey === key);
  expect([festActManager.getSubTip(11, 101), RDBinder.isOn(tab!.redType)]).toEqual([false, true]);

  game.tap(table.btnSure);
  game.messages();
  game.tap(table.btnSure);
  expect([game.messages(), game.sent('28.125').length]).toEqual([['正在翻牌，请稍候'], 1]);
  // The cards are paid for at once, 12 - 8 = 4, while what they show is held back until they are
  // turned.
  expect([qixiLoot.getReward(7), player.count(LANTERN)]).toEqual([null, 4]);
  game.wait(2000);
  const rewards = [0, 1, 2, 3, 4, 5, 6, 7].map((card) => qixiLoot.getReward(card)!);
  expect([rewards.every(Boolean), table.btnSure.label]).toEqual([true, '领取']);
  game.tap(table.labReward);
  expect(game.shown(QixiLootReward.getMe()).listSelfLog.array).toHaveLength(8);
  QixiLootReward.getMe().closeMe();

  const [{ itemcount, itemid }] = rewards;
  const before = player.count(itemid);
  game.tap(table.btnSure);
  // At least, not exactly: another of the eight cards may show the same item.
  expect(player.count(itemid)).toBeGreaterThanOrEqual(before + Number(itemcount));
  // The four lanterns left over lay out the next table.
  expect([table.btnSure.label, table.listItemCard.array.length]).toEqual(['翻牌', 4]);
});

test('leaving in the middle loses nothing, and the other pool has a dot of its own', (game) => {
  const { festActManager, qixiLoot } = SysRef;
  game.player.gain(`${GILDED}_5`);
  festActManager.jumpToBottomView(11, 101);
  const table = game.shown(qixiLoot);
  game.tap(table.tabType, 'item1');
  game.tap(table.btnSure);
  // Long enough for the draw to reach the server, too short for the cards to be turned.
  game.wait(300);
  festActManager.closeMe();
  game.wait(1000);
  festActManager.jumpToBottomView(11, 101);
  game.shown(qixiLoot);
  game.wait(2000);
  // The window comes back on the first pool, so the second one's prizes show only as a dot on its
  // tab.
  expect([qixiLoot.QixiType, table.imgTipTab3.visible]).toEqual([0, true]);
  game.tap(table.tabType, 'item1');
  // Card 4 is the last of the five.
  expect([qixiLoot.getReward(4) !== null, table.btnSure.label]).toEqual([true, '领取']);
});
