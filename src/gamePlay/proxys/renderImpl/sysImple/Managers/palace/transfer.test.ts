/*
 * Plays transfers through the real panels against the sample server. `show` opens the page,
 * `choose` picks a source and then a target, and `take` taps one hero in the open chooser. Most
 * tests go on from there to the button and the question, then compare heroes and items with what
 * they were before; a few send requests directly to reach cases without the panels. The waits
 * matter, since choices and replies take effect only after some time.
 */
import type { Card } from '#game';
import { CardTool, MessageBox, openPanel, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { resonate } from '#test/resonate';
import { CardTranBag } from './CardTranBag';
import { CardTranRetPanel } from './CardTranRetPanel';
import { CardTranReturn } from './CardTranReturn';

/**
 * The item that transfers are paid with; the tests count it before and after.
 */
const POWDER = 206020;
/** Lies in no line-up. */
const SOURCE = 302305;
/** As popular as the other. */
const TARGET = 100105;

/**
 * Finds the tab by its label, so the order of the tabs doesn't matter.
 */
const show = (game: Game) => {
  const palace = game.open(SysRef.cardPalaceMan);
  game.tap(palace.tabCardOper.items.find(({ label }) => label === '转移')!);
  return game.shown(SysRef.cardTrans);
};
/** In the chooser that is open. */
const take = (game: Game, isIt: (card: Card) => boolean) => {
  // The index is one of the data, not of the visible cells, so the list has to scroll there and
  // settle before the cell is tapped.
  const { listCard } = game.shown(CardTranBag.getMe());
  const index = listCard.array.findIndex(({ card }) => isIt(card));
  listCard.scrollTo(index);
  game.wait(50);
  game.tap(listCard.getCell(index)!);
  game.wait(500);
};
/**
 * The source must come first, because the targets on offer depend on its star and popularity.
 */
const choose = (game: Game, panel: ReturnType<typeof show>) => {
  game.tap(panel.btnBag);
  take(game, ({ CardID }) => CardID === SOURCE);
  game.tap(panel.boxCard1);
  take(game, ({ CardID }) => CardID === TARGET);
  return SysRef.cardTrans.tranCard!;
};

test('a hero becomes another one for a copy of that, and all that is listed comes back', (game) => {
  game.player.gain(`${TARGET}_1`);
  // Takes a copy that nothing holds back, as a busy one couldn't be used up.
  const copy = CardTool.getCardsById(TARGET).find((card) => !card.disOper())!;
  const juexue = [{ itemid: 300100, itemcount: 3 }];
  // Raises the copy so that using it up gives back several kinds of items, not just the hero.
  game.player.updateHero({ cardonlyid: copy.OnlyID, lev: 40, insqua: 2, juexue, zhangulev: 3 });
  const panel = show(game);
  const hero = choose(game, panel);
  const level = hero.Level;
  // Empties the messages, so that the next look finds only the refusal for the missing copy.
  game.messages();
  game.tap(panel.btnTrans);
  expect(game.messages()).toEqual(['材料英雄不足']);
  game.tap(panel.boxMat);
  const picker = game.shown(SysRef.cardStarBag);
  // Looks the copy up by its own id, since other heroes may stand in the list as well.
  game.tap(picker.listCard.cells[picker.listCard.array.findIndex((entry) => entry.key === copy.OnlyID)]);
  game.tap(picker.btnSure);
  game.wait(500);
  game.tap(panel.btnTrans);
  const question = game.shown(CardTranReturn.getMe());
  const listed = question.listItem.array as { dwBaseId: number; dwCount: number; cardId?: number }[];
  // Entries with a `cardId` are heroes, the rest are items whose counts can be compared.
  const items = listed.filter(({ cardId }) => !cardId);
  const count = () => items.map(({ dwBaseId }) => game.player.count(dwBaseId));
  // Counted while the question is still open, before anything has been used up or returned.
  const before = count();
  const powder = game.player.count(POWDER);
  const copies = CardTool.getCardsById(SOURCE).length;
  // One copy goes in, so the source's first form is listed once.
  expect(listed.filter(({ cardId }) => cardId).map(({ cardId }) => cardId)).toEqual([SOURCE]);
  expect(items.length).toBeGreaterThan(3);
  game.tap(question.btnDone);
  game.shown(CardTranRetPanel.getMe());
  // The same object has turned into the target at its old level, and the copy no longer exists.
  expect([hero.CardID, hero.Level, CardTool.getCard(copy.OnlyID)]).toEqual([TARGET, level, null]);
  // Each item has grown by exactly the number that the question listed.
  expect(count().map((now, i) => now - before[i])).toEqual(items.map(({ dwCount }) => dwCount));
  expect(game.player.count(POWDER)).toBe(powder - 1);
  // The hero itself is another one now, and its first form came back.
  expect(CardTool.getCardsById(SOURCE).length).toBe(copies);
  expect(SysRef.cardTrans.tranCard).toBe(null);
});

test('the super transfer takes no heroes, asks first, and goes out once, even when its page is closed', (game) => {
  const panel = show(game);
  const hero = choose(game, panel);
  // The second tab is the super transfer.
  game.tap(panel.tabType.items[1]);
  const powder = game.player.count(POWDER);
  expect([panel.boxMat.visible, panel.boxCost.visible]).toEqual([false, true]);
  game.tap(panel.btnTrans);
  game.confirm();
  game.messages();
  // A second tap while the first request is under way must bring only a message.
  game.tap(panel.btnTrans);
  expect(game.messages()).toEqual(['正在转移，请稍候']);
  // Closing the palace now must neither stop the request nor send it again.
  SysRef.cardPalaceMan.closeMe();
  game.wait(5000);
  // One entry means one request, in spite of two taps.
  expect(game.sent('2.149')).toEqual([{ srconlyid: hero.OnlyID, tarBelongtype: 1001 }]);
  // The super transfer costs 2 here, where the ordinary one took 1.
  expect([hero.CardID, game.player.count(POWDER)]).toEqual([TARGET, powder - 2]);
});

test('who becomes another hero gives back what its own treasure took, as the question says', (game) => {
  const panel = show(game);
  const hero = choose(game, panel);
  // Gives the treasure ten levels, so that there is something to return: ×95 in the question, and
  // a level of 0 afterwards.
  game.player.updateHero({ cardonlyid: hero.OnlyID, yibaolv: 10 });
  const copies = CardTool.getCardsById(SOURCE).length;
  game.tap(panel.tabType.items[1]);
  game.tap(panel.btnTrans);
  expect(game.shown(MessageBox.getMe()).htmlTip.plainText).toMatch(/将返还：.+×95/);
  game.confirm();
  game.wait(5000);
  // The copy that the tenth level took, in place of the hero itself.
  expect([hero.CardID, hero.Data.yibaolv, CardTool.getCardsById(SOURCE).length]).toEqual([TARGET, 0, copies]);
});

test('whoever has too many stars for a transfer is led to the super transfer', (game) => {
  game.player.gain('100314_1');
  const panel = show(game);
  game.tap(panel.btnBag);
  take(game, ({ CardID }) => CardID === 100314);
  game.tap(panel.boxCard1);
  take(game, ({ CardID }) => CardID === 200314);
  // With the ordinary kind chosen there is neither a place for copies nor a price, as this star
  // has no ordinary transfer.
  expect([panel.boxMat.visible, panel.boxCost.visible]).toEqual([false, false]);
  game.messages();
  game.tap(panel.btnTrans);
  expect(game.messages()).toEqual(['星级太高，请用超级转移']);
  game.tap(panel.tabType.items[1]);
  expect(panel.boxCost.visible).toBe(true);
});

test('a locked hero can change only once the player has unlocked it', (game) => {
  const [hero] = CardTool.getCardsById(SOURCE);
  // Locks the hero first, as a player would.
  SysRef.sendRpcNotice('3.122', { opttype: 0, param1: hero.OnlyID });
  game.wait(100);
  const panel = show(game);
  game.tap(panel.btnBag);
  take(game, (card) => card === hero);
  // The first tap only raises the question about unlocking; nothing is chosen yet.
  expect(SysRef.cardTrans.tranCard).toBe(null);
  game.confirm();
  game.wait(500);
  // After the unlocking the hero has to be tapped again, and this time the chooser closes.
  take(game, (card) => card === hero);
  expect([SysRef.cardTrans.tranCard, CardTranBag.getMe().isOpen]).toEqual([hero, false]);
});

test('what the server refuses leaves all as it was', (game) => {
  const [hero] = CardTool.getCardsById(SOURCE);
  const all = CardTool.getCards().length;
  const powder = game.player.count(POWDER);
  game.messages();
  // In turn: no copies at all, the hero as its own copy, and a source that the player doesn't own.
  for (const body of [
    { srconlyid: hero.OnlyID, itemcards: [] },
    { srconlyid: hero.OnlyID, itemcards: [hero.OnlyID] },
    { srconlyid: 1, itemcards: [] },
  ])
    SysRef.sendRpcNotice('2.127', body);
  // A more popular one.
  SysRef.sendRpcNotice('2.149', { srconlyid: hero.OnlyID, tarBelongtype: 1011 });
  game.wait(500);
  // Three refusals from the loop and one for the super transfer.
  expect(game.messages()).toHaveLength(4);
  expect([hero.CardID, CardTool.getCards().length, game.player.count(POWDER)]).toEqual([SOURCE, all, powder]);
});

test('a hero keeps its pet when it becomes another one', (game) => {
  const [hero] = CardTool.getCardsById(SOURCE);
  // The sample passes on only a new `cardid`, so the pet has to survive the change.
  game.player.updateHero({ cardonlyid: hero.OnlyID, petId: 5 });
  SysRef.sendRpcNotice('2.149', { srconlyid: hero.OnlyID, tarBelongtype: 1001 });
  game.wait(500);
  expect([hero.CardID, hero.Data.petId]).toEqual([TARGET, 5]);
});

test('a hero with a lent star becomes one of its own star, and leaves the resonance of its old camp', (game) => {
  const { levState } = SysRef;
  const model = 9998;
  const hero = 9999;
  game.player.updateHero({ cardonlyid: model, cardid: 300513, lev: 80 });
  game.player.updateHero({ cardonlyid: hero, cardid: SOURCE, lev: 30 });
  game.wait(100);
  // From here the second hero borrows from the model, which has the higher level, 80 against 30.
  resonate(game, model, hero);
  game.wait(200);
  const card = CardTool.getCard(hero)!;
  const panel = show(game);
  game.tap(panel.btnBag);
  take(game, (each) => each === card);
  // The hero counts as 12 stars while it borrows, but the page must show its own 5, which decide
  // the target.
  expect([card.Star, panel.listStar0.Star]).toEqual([12, 5]);
  game.tap(panel.boxCard1);
  take(game, ({ CardID }) => CardID === TARGET);
  game.tap(panel.tabType.items[1]);
  game.tap(panel.btnTrans);
  game.confirm();
  game.wait(5000);
  // The borrowed level is gone: it is back at its own 30 and no longer held by the resonance.
  expect([card.CardID, card.Level, levState.holds(hero)]).toEqual([TARGET, 30, false]);
  // The camp is read before the model changes, because afterwards the card would name the new one.
  const { Camp } = CardTool.getCard(model)!;
  game.player.updateHero({ cardonlyid: model, cardid: TARGET });
  game.wait(100);
  expect(levState.modelOf(Camp)).toBe(0);
});

test('a hero from whom others have their level leaves their camp only when the player says so twice', (game) => {
  const [lender] = CardTool.getCardsById(SOURCE);
  const borrower = 9999;
  game.player.updateHero({ cardonlyid: lender.OnlyID, lev: 60 });
  game.player.updateHero({ cardonlyid: borrower, cardid: SOURCE });
  game.wait(100);
  // The source is now the one who lends, unlike in the test before.
  resonate(game, lender.OnlyID, borrower);
  game.wait(200);
  const panel = show(game);
  game.tap(panel.btnBag);
  take(game, (each) => each === lender);
  game.tap(panel.boxCard1);
  take(game, ({ CardID }) => CardID === TARGET);
  game.tap(panel.tabType.items[1]);
  game.tap(panel.btnTrans);
  // The question counts the borrowers, here one. Its confirmation leads on to the usual question,
  // hence two in a row.
  expect(game.shown(MessageBox.getMe()).htmlMsg.innerHTML).toContain('有1位英雄正与');
  game.confirm();
  game.wait(500);
  game.confirm();
  game.wait(5000);
  expect(lender.CardID).toBe(TARGET);
});

test('heroes that were chosen are still chosen after a lost connection', (game) => {
  const { cardPalaceMan, cardTrans } = SysRef;
  openPanel(cardPalaceMan);
  game.tap(game.shown(cardPalaceMan).tabCardOper.items.find(({ label }) => label === '转移')!);
  const hero = choose(game, game.shown(cardTrans));
  // Drops the connection while both choices stand but nothing has been sent.
  game.loseLine();
  game.receive('28.29');
  game.wait(8000);
  game.shown(cardTrans);
  expect([cardTrans.tranCard, cardTrans.tarCard?.CardID]).toEqual([hero, TARGET]);
  // The card must be the very same object, not just an equal one.
  expect(CardTool.getCard(hero.OnlyID)).toBe(hero);
});
