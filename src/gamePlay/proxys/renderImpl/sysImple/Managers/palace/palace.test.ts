/*
 * Drives the rebirth, split and give-up windows by taps and server messages, and checks what
 * reaches the player. A typical round picks a hero, opens a question window, reads its list with
 * `promised`, notes the stock with `held`, presses the button, waits for the answer and compares
 * the gain from `more` with the promise. The stock has to be noted before the button is pressed,
 * or the gain would come out as zero. Other tests skip the windows and send requests directly, to
 * see that the server refuses by itself.
 */
import { CardPanel, CardTool, ItemGetPanel, JADE, MessageBox, MyLogicData, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { resonate } from '#test/resonate';

/**
 * The counter of the day's rebirths: it is read with `getNumByType` and set through message 2.2.
 */
const REBIRTHS = 61;
/**
 * The first hero of at least this level that has no duty. The `!` only quiets the types: with no
 * such hero, the test fails at the first use of the result.
 */
const free = (level: number) => CardTool.getCards().find((card) => card.Level >= level && !card.disOper())!;
/** What a list promises, by item. */
const promised = (list: { readonly array: readonly object[] }): Record<number, number> => {
  // Rows of the same item are added up, so rows of 5 and 3 for item 7 become { 7: 8 }.
  const sums: Record<number, number> = {};
  for (const { dwBaseId, dwCount } of list.array as { dwBaseId: number; dwCount: number }[])
    sums[dwBaseId] = (sums[dwBaseId] ?? 0) + dwCount;
  return sums;
};
/**
 * Counts come in the order of `Object.keys`, which puts whole-number ids in ascending order.
 * `more` walks the same keys, so position i means the same item in both.
 */
const held = (game: Game, items: object) => Object.keys(items).map((id) => game.player.count(Number(id)));
const more = (game: Game, items: Record<number, number>, before: readonly number[]) =>
  Object.fromEntries(Object.keys(items).map((id, i) => [id, game.player.count(Number(id)) - before[i]]));

const showRebirth = (game: Game) => {
  const palace = game.open(SysRef.cardPalaceMan);
  game.tap(palace.tabCardOper.items.find(({ label }) => label === '重生')!);
  return game.shown(SysRef.yingxiongchongshen);
};
/**
 * The list scrolls to the hero and gets 50 ms before its cell is asked for, as the hero may stand
 * far below the rows in view.
 */
const choose = (game: Game, panel: ReturnType<typeof showRebirth>, onlyId: number) => {
  const index = panel.listBag.array.findIndex(({ card }) => card.OnlyID === onlyId);
  panel.listBag.scrollTo(index);
  game.wait(50);
  game.tap(panel.listBag.getCell(index)!);
};

test('a hero begins anew and gives back exactly what was shown, for the price shown', (game) => {
  const hero = free(20);
  const panel = showRebirth(game);
  choose(game, panel, hero.OnlyID);
  game.tap(panel.btnDone);
  const question = game.shown(SysRef.cardReborn);
  const items = promised(question.listItems);
  const before = held(game, items);
  const jade = game.player.count(JADE);
  expect(question.labCost.text).toBe('100');
  // All jade is taken away, so the first press has to be refused; the same amount comes back
  // before the second press.
  game.player.pay(`${JADE}_${jade}`);
  game.wait(100);
  // Drops the messages so far, so that the next check sees nothing but the refusal.
  game.messages();
  game.tap(question.btnDone);
  expect(game.messages()).toEqual(['鸣玉不足']);
  game.shown(SysRef.rechargeManager);
  // The refusal has opened the recharge window above the question, which stays open for the second
  // press.
  SysRef.rechargeManager.closeMe();
  game.player.gain(`${JADE}_${jade}`);
  game.wait(100);
  game.tap(question.btnDone);
  game.wait(100);
  // The level has already fallen after 100 ms, while the hero's box still shows.
  expect([hero.Level, panel.boxHero.visible]).toEqual([1, true]);
  game.wait(4000);
  expect([hero.Level, hero.Insqua]).toEqual([1, 0]);
  // This and the jade check below hold together only if jade isn't among the promised items: its
  // gain would otherwise be 100 short.
  expect(more(game, items, before)).toEqual(items);
  expect(game.player.count(JADE)).toBe(jade - 100);
  expect(promised(game.shown(ItemGetPanel.getMe()).listItem)).toEqual(items);
  expect(MyLogicData.data.wealth.getNumByType(REBIRTHS)).toBe(1);
});

test('a double tap asks for one rebirth, and nobody has more than three a day', (game) => {
  const card = free(20);
  // Two of the day's three are used up, so one more is allowed.
  game.receive('2.2', { type: REBIRTHS, finalValue: 2 });
  SysRef.cardReborn.open({ card, reward: [] });
  const { btnDone } = game.shown(SysRef.cardReborn);
  // Both clicks are emitted with no wait between them, so the second comes before any answer to
  // the first.
  btnDone.emit('click', {} as never);
  btnDone.emit('click', {} as never);
  game.wait(500);
  expect(game.sent('3.129')).toEqual([{ cardonlyid: card.OnlyID, operate: 1 }]);
  // With the third one counted, the window still opens, but its button is disabled.
  game.receive('2.2', { type: REBIRTHS, finalValue: 3 });
  SysRef.cardReborn.open({ card, reward: [] });
  expect(game.shown(SysRef.cardReborn).btnDone.disabled).toBe(true);
  expect(SysRef.cardReborn.uiLoader!.view!.htmlDesc.innerHTML).toContain('fa5050');
});

test('an answer for a hero that the player has left asks nothing', (game) => {
  const [first, second] = CardTool.getCards().filter((card) => card.Level > 1 && !card.disOper());
  showRebirth(game);
  // The second hero is now the chosen one. The answer for the first must open nothing, and the
  // same answer for the second must open the question with its single item.
  SysRef.yingxiongchongshen.updateListFunction(second);
  const itemlist = [{ itemid: 701001, itemcount: 5 }];
  game.receive('3.129', { operate: 0, cardonlyid: first.OnlyID, itemlist });
  expect(SysRef.cardReborn.isOpen).toBe(false);
  game.receive('3.129', { operate: 0, cardonlyid: second.OnlyID, itemlist });
  expect(game.shown(SysRef.cardReborn).listItems.array).toHaveLength(1);
});

test('busy heroes stay as they are and say why; the server refuses them as well', (game) => {
  // A hero in the team that has already grown is preferred; failing that, any team member will do,
  // since its level is set to 30 just below.
  const fighter =
    CardTool.getCards().find(({ Level, OnlyID }) => Level > 1 && CardTool.isInTeam(OnlyID)) ??
    CardTool.getCards().find(({ OnlyID }) => CardTool.isInTeam(OnlyID))!;
  game.player.updateHero({ cardonlyid: fighter.OnlyID, lev: 30 });
  const panel = showRebirth(game);
  choose(game, panel, fighter.OnlyID);
  // The tap on a busy hero is undone: no hero is shown as chosen and the list has no selection.
  expect([panel.boxTar.visible, panel.listBag.selectedIndex]).toEqual([false, -1]);
  // Messages from the tap are dropped, so the reason found at the end must come after the two
  // direct requests.
  game.messages();
  SysRef.sendRpcNotice('3.129', { cardonlyid: fighter.OnlyID, operate: 1 });
  SysRef.sendRpcNotice('3.187', { cardonlyid: [fighter.OnlyID] });
  game.wait(4000);
  expect(CardTool.getCard(fighter.OnlyID)?.Level).toBe(30);
  expect(game.messages()).toEqual(expect.arrayContaining([`${fighter.Name}正在阵中，请先下阵`]));
});

test('the hero panel splits a hero into exactly what it shows', (game) => {
  const hero = CardTool.getCards().find(
    (card) => card.Level > 1 && SysRef.cardResolve.isResolve(card) && !card.disOper(),
  )!;
  CardPanel.getMe().openCard(hero);
  const panel = game.shown(CardPanel.getMe());
  game.tap(panel.btnOper);
  game.tap(panel.btnResolve);
  const question = game.shown(SysRef.cardResolve);
  const items = promised(question.listItems);
  const before = held(game, items);
  game.tap(question.btnDone);
  game.wait(1000);
  expect(game.sent('3.187')).toEqual([{ cardonlyid: [hero.OnlyID] }]);
  // A split hero is gone from the player's cards, and the panel that showed it closes by itself.
  expect([CardTool.getCard(hero.OnlyID), CardPanel.getMe().isOpen]).toEqual([null, false]);
  expect(more(game, items, before)).toEqual(items);
});

test('nobody is offered to split a hero before the palace opens', (game) => {
  const LEVEL = 57;
  const hero = CardTool.getCards().find((card) => SysRef.cardResolve.isResolve(card) && !card.disOper())!;
  // Sets the level, opens the panel afresh and unfolds its buttons. The calls run from left to
  // right, so level 17 is tried before 18, the first level at which the button shows.
  const isOffered = (finalValue: number): boolean => {
    game.receive('2.2', { type: LEVEL, finalValue });
    CardPanel.getMe().openCard(hero);
    const { btnOper, btnResolve } = game.shown(CardPanel.getMe());
    game.tap(btnOper);
    CardPanel.getMe().closeMe();
    return btnResolve.visible;
  };
  expect([isOffered(17), isOffered(18)]).toEqual([false, true]);
});

test('a hero from whom others have their level is not given up, split or begun anew unasked', (game) => {
  // Three more copies make sure of two free heroes of the same kind, one to lend its level and one
  // to borrow it.
  game.player.gain('100105_3');
  game.wait(100);
  const [lender, borrower] = CardTool.getCardsById(100105).filter((card) => !card.disOper());
  game.player.updateHero({ cardonlyid: lender.OnlyID, lev: 60 });
  resonate(game, lender.OnlyID, borrower.OnlyID);
  game.wait(200);
  expect(borrower.Level).toBe(60);
  // Expects a question with these words and cancels it. The 300 ms let the window close, so that
  // the next call can't find the old question.
  const refuse = (words = '有1位英雄正与') => {
    const { btnCancel, htmlMsg } = game.shown(MessageBox.getMe());
    expect(htmlMsg.innerHTML).toContain(words);
    game.tap(btnCancel);
    game.wait(300);
  };
  SysRef.cardBackMan.reqBack([lender.OnlyID]);
  refuse();
  // So is one of many stars that goes with them.
  const precious = CardTool.getCards().find((card) => card.Star >= 5 && !card.disOper())!;
  // Two questions follow each other here: the first is confirmed, and the one about stars is then
  // refused.
  SysRef.cardBackMan.reqBack([lender.OnlyID, precious.OnlyID]);
  game.confirm();
  refuse('星以上');
  CardPanel.getMe().openCard(lender);
  const panel = game.shown(CardPanel.getMe());
  game.tap(panel.btnOper);
  game.tap(panel.btnResolve);
  refuse();
  CardPanel.getMe().closeMe();
  const rebirth = showRebirth(game);
  choose(game, rebirth, lender.OnlyID);
  game.tap(rebirth.btnDone);
  refuse();
  // None of the three requests has left the client, and the borrower keeps its level of 60.
  expect([game.sent('3.79'), game.sent('3.187'), game.sent('3.129'), borrower.Level]).toEqual([[], [], [], 60]);
});

test('the drum of a hero who goes comes back once', (game) => {
  const HIDE = 206012;
  const gone = [
    ['3.79', { cardonlyid: [9001] }],
    ['3.187', { cardonlyid: [9001] }],
    ['28.123', { cardonlyidone: 9001, cardonlyidtwo: 0, type: 2 }],
  ] as const;
  game.player.gain('701002_1000');
  for (const [cmd, body] of gone) {
    // Each request removes the hero, so it is made anew for every round, with its drum at level 3.
    game.player.updateHero({ cardonlyid: 9001, cardid: 101205, zhangutype: 0, zhangulev: 3 });
    const before = game.player.count(HIDE);
    SysRef.sendRpcNotice(cmd, body);
    game.wait(300);
    // The gain of 52 is for one return; a second one would make it 104. The command stands in both
    // lists so that a failure names the request.
    expect([cmd, game.player.heroes.has(9001), game.player.count(HIDE) - before]).toEqual([cmd, false, 52]);
  }
});
