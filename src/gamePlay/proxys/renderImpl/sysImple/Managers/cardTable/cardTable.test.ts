/*
 * Plays the summoning tables through the game harness and checks what the player sees (labels,
 * dots, messages) against what is sent ('3.62' for a draw, '3.81' for a gift). A test jumps a
 * window to an activity page, wishes for a hero through the bag panel where the table needs one,
 * taps a draw button and closes the result with `seeResult`. Player state such as tickets, jade
 * and hero places is set by hand, so that costs and counts come out exact.
 */
import { ActivityType, CardTableRwd, CostMessageBox, CretType, ItemGetPanel, JADE, SysRef, TICKET } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { CardTableBagPanel } from './CardTableBagPanel';

const WISHED = 511003;
const POOL = 72;

/**
 * Gives back what is on screen, whose buttons can be tapped. Calls such as `reqSummon` go to
 * `SysRef.newCardFrame.cardTable` instead.
 */
const open = (game: Game) => {
  SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, 14);
  return game.shown(SysRef.newCardFrame.cardTable);
};
/**
 * Needs the bag panel to be open. The hero is found by name, and its cell is fetched only after
 * the list has scrolled to it and had 50 ms to settle.
 */
const wish = (game: Game, itemid: number): void => {
  const { btnSure, listFmt } = game.shown(CardTableBagPanel.getMe());
  const index = listFmt.array.findIndex((card) => (card as { Name: string }).Name === nameOf(itemid));
  listFmt.scrollTo(index);
  game.wait(50);
  game.tap(listFmt.getCell(index)!);
  game.tap(btnSure);
  game.wait(600);
};
const nameOf = (itemid: number) => CretType.getCardTpl(itemid)?.name;
/**
 * Order matters: closing the card animation leads to the rewards, and the table is used again only
 * after those are closed too.
 */
const seeResult = (game: Game): void => {
  game.shown(SysRef.cardAniPanel);
  SysRef.cardAniPanel.closeMe();
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.wait(1500);
};

test('who is wished for comes at the latest after so many draws, and many draws bring gifts', (game) => {
  const panel = open(game);
  SysRef.newCardFrame.cardTable.reqSummon(0);
  // Without a wished hero the draw is refused with a message, and no request goes out.
  expect([game.messages(), game.sent('3.62')]).toEqual([['请先选择心愿英雄'], []]);
  game.tap(panel.boxAdd);
  wish(game, WISHED);
  expect(panel.labName.text).toBe(nameOf(WISHED));
  // The first draw of the day costs nothing.
  const before = game.player.count(TICKET);
  game.tap(panel.btnOne);
  seeResult(game);
  expect([game.player.count(TICKET), panel.boxCost.visible]).toEqual([before, true]);
  // Room for the heroes of the 40 draws that follow.
  game.player.heroPlaces.size = 500;
  // Tops the tickets up to exactly 40: with 3 in hand it gains 37. Four draws of ten then leave 0,
  // which is checked below.
  game.player.gain(`${TICKET}_${40 - game.player.count(TICKET)}`);
  // Compares hero ids without their last two digits: 100305 / 100 rounds down to 1003.
  const owned = () => [...game.player.heroes.values()].filter(({ cardid }) => Math.floor(cardid / 100) === 1003).length;
  const had = owned();
  for (let i = 0; i < 4; i++) {
    game.tap(panel.btnTen);
    seeResult(game);
  }
  expect([game.player.count(TICKET), owned() > had]).toEqual([0, true]);
  // The free draw counts as well: 1 + 4 * 10 = 41.
  expect(panel.labPro.text).toBe('41/60');
  game.tap(panel.imgItem);
  const gift = game.player.count(206006);
  // The second row is the gift for 30 draws, already reached with 41. It brings 30 of item 206006.
  game.tap(game.shown(CardTableRwd.getMe()).listRwd.getCell(1)!);
  game.wait(300);
  expect([game.sent('3.81').at(-1), game.player.count(206006) - gift]).toEqual([{ type: POOL, lev: 30 }, 30]);
  game.closeRewards();
});

test('a result that is told again after the game was loaded anew offers no draw without a question', (game) => {
  game.player.heroPlaces.size = 500;
  game.player.gain(`${TICKET}_10`);
  open(game);
  SysRef.sendRpcNotice('3.221', { choukatype: POOL, selectid: WISHED });
  // Nothing is known of the draw that was asked for.
  SysRef.summonManager.againInfo = {};
  SysRef.sendRpcNotice('3.62', { choukatype: POOL, counttype: 1 });
  const reveal = game.shown(SysRef.cardAniPanel);
  game.tap(reveal.btnSkip);
  game.wait(500);
  expect([reveal.btnAgain.visible, reveal.btnSure.visible]).toEqual([true, false]);
});

test('jade pays for draws after a question, and only so many a day', (game) => {
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 120);
  const panel = game.shown(SysRef.limitCardTable);
  game.tap(panel.boxAdd);
  wish(game, WISHED);
  // With no tickets left, the draw has to be paid in jade.
  game.player.pay(`${TICKET}_${game.player.count(TICKET)}`);
  game.player.gain(`${JADE}_20000`);
  game.player.heroPlaces.size = 500;
  game.wait(100);
  game.tap(panel.btnTen);
  // Nothing is sent while the question is unanswered, and closing it leaves the draw unpaid.
  expect(game.sent('3.62')).toEqual([]);
  CostMessageBox.getMe().closeMe();
  // Sent directly, past the button and its question, to use up the day's jade draws.
  for (let i = 0; i < 6; i++) SysRef.sendRpcNotice('3.62', { choukatype: 100, counttype: 1 });
  seeResult(game);
  expect(panel.Ybtime.text).toBe('鸣玉还可鸣0次');
  // Reads off earlier messages, so that the last check sees the refusal alone.
  game.messages();
  game.tap(panel.btnTen);
  expect(game.messages()).toEqual(['今日鸣玉鸣钟次数不足']);
});

test('bells turn, and each brings its own hero', (game) => {
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 14);
  const panel = game.shown(SysRef.cardTableDerive);
  game.wait(300);
  const names = [panel.labName.text];
  for (let i = 0; i < 2; i++) {
    game.tap(panel.btnNext);
    game.wait(800);
    names.push(panel.labName.text);
  }
  expect(names).toEqual([511011, 515003, 513030].map(nameOf));
  game.tap(panel.btnOne);
  // The request names the hero of the bell in front, here the third after two turns.
  expect(game.sent('3.62')).toMatchObject([{ choukatype: 115, herocardid: 513030 }]);
});

test('the dot stays until the free draws of all bells are used, and shows where they are', (game) => {
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 14);
  const table = SysRef.cardTableDerive;
  const panel = game.shown(table);
  game.player.pay(`${TICKET}_${game.player.count(TICKET)}`);
  game.player.heroPlaces.size = 500;
  game.wait(300);
  const dots = () => [panel.imgTipFree, panel.imgTipNext, panel.imgTipLast].map(({ visible }) => visible);
  const seen = [];
  for (let i = 0; i < 3; i++) {
    game.tap(panel.btnOne);
    seeResult(game);
    seen.push([...dots(), table.red]);
    game.tap(panel.btnNext);
    game.wait(800);
  }
  // After the first bell's free draw both neighbours still have theirs. After the second only the
  // next one does, as the last one is the first bell again. After the third no free draw is left,
  // so `red` depends on the gifts alone.
  expect(seen).toEqual([
    [false, true, true, true],
    [false, true, false, true],
    [false, false, false, table.tipGiftRed],
  ]);
});

test('each five-hero table offers five heroes of its own, and keeps its own count', (game) => {
  const tables = [
    [SysRef.limitManager, ActivityType.LIMIT, SysRef.fiveCardTable, 117, 512010],
    [SysRef.newSerManager, ActivityType.NEWSER, SysRef.newFiveCardTable, 118, 512008],
  ] as const;
  for (const [window, type, table, pool, hero] of tables) {
    window.jumpToBottomView(type, 76);
    const panel = game.shown(table);
    game.tap(panel.boxAdd);
    expect(game.shown(CardTableBagPanel.getMe()).listFmt.array.length).toBe(5);
    wish(game, hero);
    // The second table also starts at 0/10, although the first was drawn from just before.
    expect([panel.labName.text, panel.labPro.text]).toEqual([nameOf(hero), '0/10']);
    game.tap(panel.btnOne);
    seeResult(game);
    expect([game.sent('3.62').at(-1)?.choukatype, panel.labPro.text]).toEqual([pool, '1/10']);
    table.closeMe();
  }
});
