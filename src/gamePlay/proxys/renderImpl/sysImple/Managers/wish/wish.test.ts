/*
 * Plays through wishing, the preview and the exchange against the sample server, by tapping the
 * real panels and comparing what they show with what the player holds. The tests pass time with
 * waits, since the answers don't arrive at once.
 */
import type { Card } from '#game';
import { CardTool, Duty, ItemGetPanel, PickPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { RwdPreviewPanel } from './RwdPreviewPanel';

const PAPER = 207013;
const GOLD_PAPER = 207014;
const HERO = 100105;

test('who wishes for a camp gets its heroes, so many a day', (game) => {
  const { wishMan, wishSummonMan } = SysRef;
  game.player.gain(`${PAPER}_70`);
  game.open(wishMan);
  const panel = game.shown(wishSummonMan);
  // The first camp is chosen on opening, so the wish button is already enabled.
  expect([panel.btnDone.disabled, panel.camp0.nodes.camp0_select.visible]).toEqual([false, true]);
  game.tap(panel.camp2);
  expect(panel.camp2.nodes.camp2_select.visible).toBe(true);
  game.tap(panel.btnTen);
  const { listItem } = game.shown(ItemGetPanel.getMe());
  game.wait(2000);
  expect([game.player.count(PAPER), listItem.array.length, panel.labCnt.text]).toEqual([60, 10, '今日次数：10/50']);
  game.closeRewards();
  // Goes past the buttons, once for each camp, ten draws a time. With 10 of 50 made, four requests
  // fit and the fifth is refused: 60 - 4 * 10 = 20 papers remain, which also shows that the camps
  // share one limit.
  for (let i = 0; i < 5; i++) SysRef.sendRpcNotice('3.62', { choukatype: 13 + i, counttype: 1 });
  game.wait(100);
  expect(game.player.count(PAPER)).toBe(20);
});

test('the preview tells the odds of every camp, those who are still locked last', (game) => {
  const panel = game.open(RwdPreviewPanel.getMe());
  for (const [i, tab] of panel.tabWishType.items.entries()) {
    game.tap(tab);
    expect([i, panel.list1.array.length > 0, panel.list2.array.length > 0]).toEqual([i, true, true]);
    const locks = panel.list1.array.map(({ isLock }) => Number(isLock));
    // The flags are 0 or 1, so a sorted copy equals the list exactly when no locked hero stands
    // before a free one.
    expect(locks).toEqual([...locks].sort());
  }
});

test('a hero goes home and another one of its camp comes, if the player wants it', (game) => {
  const { wishExchange } = SysRef;
  game.player.updateHero({ cardonlyid: 9001, cardid: HERO, lev: 30 });
  game.player.gain(`${GOLD_PAPER}_6`);
  game.wait(100);
  const panel = game.open(wishExchange);
  // Picks hero 9001 by its OnlyID, not by its place in the list, and asks for a change. It is used
  // twice, so the hero has to be free again after the cancel.
  const change = () => {
    game.tap(panel.imgNobody);
    const { btnSure, listPick } = game.shown(PickPanel.getMe());
    listPick.selectedIndex = listPick.array.findIndex(({ item }) => (item.card as Card).OnlyID === 9001);
    game.tap(btnSure);
    game.tap(panel.btnTrans);
    game.wait(300);
  };
  change();
  // One change takes three of the six papers, so they last for exactly the two changes made here.
  expect([panel.btnDone.visible, game.player.count(GOLD_PAPER)]).toEqual([true, 3]);
  // Nothing else may use it up meanwhile.
  const duty = () => CardTool.getCard(9001)!.disOper();
  expect(duty()).toBe(Duty.EXCHANGED);
  game.tap(panel.btnCancel);
  game.wait(200);
  // Giving up leaves the old hero in place and frees it of its duty.
  expect([game.player.heroes.has(9001), panel.btnDone.visible, duty()]).toEqual([true, false, 0]);
  change();
  game.messages();
  game.tap(panel.btnDone);
  game.wait(300);
  const made = CardTool.getCards().at(-1)!;
  expect(game.messages()).toEqual([`${made.Name}留下了`]);
  // The old hero is gone, and the new one keeps level and camp but is a different card.
  expect([game.player.heroes.has(9001), made.Level, made.Camp, made.CardID !== HERO]).toEqual([false, 30, 0, true]);
});
