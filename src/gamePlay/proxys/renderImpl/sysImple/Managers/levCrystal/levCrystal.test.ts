/*
 * Plays the crystal and the resonance as a player would, by tapping through the windows, and by
 * plain requests where the windows don't matter. Most steps follow one pattern: give or take
 * heroes and items, act, wait, then compare what the client shows with what the player owns. The
 * waits matter, since answers and postponed handlers run in them. Small helpers list the heroes by
 * level, pick one in the choosing window and add a lender with its borrower.
 */
import type { Label } from '#engine';
import { Card, CardPanel, CardTool, GetWayTip, HTMLColor, IconGrid, MessageBox, RDBinder, RDType, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { resonate } from '#test/resonate';
import { LevStateCD } from './LevStateCD';
import { LevStateConsecrate } from './LevStateConsecrate';
import { LevStateRemove } from './LevStateRemove';
import { LevStateUnlock } from './LevStateUnlock';

const DAY = 24 * 3_600_000;
/**
 * A function, because levels change during a test. The highest level comes first, so index 4 is
 * the fifth strongest.
 */
const heroes = () => CardTool.getCards().toSorted((a, b) => b.Level - a.Level);
/**
 * Builds a fresh icon for each call, so the colour is that of the card's present state.
 */
const colorOf = (card: Card) => new IconGrid({ dwBaseId: 0, dwCount: 1, card }).itemBox.find<Label>('cardLev')?.color;
const pick = (game: Game, onlyId: number): void => {
  const { btnDone, listCard } = game.shown(LevStateConsecrate.getMe());
  const index = listCard.array.findIndex((card) => (card as { OnlyID: number }).OnlyID === onlyId);
  // Scrolled to and given a moment first, so that the row has a cell to tap.
  listCard.scrollTo(index);
  game.wait(50);
  game.tap(listCard.getCell(index)!);
  game.tap(btnDone);
  game.wait(200);
};

test('all that a level of the crystal takes can be read before', (game) => {
  const { player } = game;
  // With all heroes at 80 the five bearers don't hold the crystal back on its way to 59.
  for (const { OnlyID } of heroes()) player.updateHero({ cardonlyid: OnlyID, lev: 80 });
  player.gain('701013_1000000|701001_1000000|206006_1000');
  const page = game.open(SysRef.crystalLevel);
  while (SysRef.levelShareMaster.crystalLev < 59) {
    page.btnUp.emit('click', {} as never);
    game.wait(100);
  }
  const before = player.count(206006);
  expect(page.boxCost2.visible).toBe(true);
  game.tap(page.btnUp);
  game.wait(100);
  // The tap makes the step from 59 to 60, which takes 15 of the second item. The step after it
  // takes none, so its box is hidden.
  expect([before - player.count(206006), page.boxCost2.visible]).toEqual([15, false]);
});

test('the crystal rises up to its five bearers, lifts who stands in it, and gives them their own level back', (game) => {
  game.player.gain('701013_1000000|701001_1000000|206006_1000');
  // The fifth strongest hero sets the limit for the crystal.
  const lowest = heroes()[4].Level;
  const page = game.open(SysRef.crystalLevel);
  // The list runs from high to low, so findLast gives the weakest hero that can be used. A weak
  // one makes the lent level plain to see.
  const free = heroes().findLast((card) => !card.disOper())!;
  const own = free.Level;
  for (let i = 0; i < 4; i++) {
    page.btnUp.emit('click', {} as never);
    game.wait(100);
  }
  // Four steps reach the level of the fifth hero, and there the button goes dead.
  expect([SysRef.levelShareMaster.crystalLev, page.btnUp.disabled]).toEqual([lowest, true]);
  game.tap(page.listSlot.cells[0]);
  pick(game, free.OnlyID);
  // The lent level also ends at what the hero's form allows: with a crystal at 60 and a form that
  // allows 50, the hero has 50.
  expect([free.Level, SysRef.levelShareMaster.isTopCard(free.OnlyID)]).toEqual([
    Math.min(lowest, free.Tpl.maxCrystalLvl),
    false,
  ]);
  expect([free, heroes()[0]].map(colorOf)).toEqual([HTMLColor.CRYSTAL_LEVEL, '#EDEEF0']);
  // Somebody else's hero may have the same id.
  const theirs = (iscrystalslothero: boolean) =>
    new Card({ cardid: free.CardID, cardonlyid: free.OnlyID, lev: 50, iscrystalslothero });
  // Same form and same id, but the colour follows the flag sent with the card and not the player's
  // own crystal.
  expect([true, false].map(theirs).map(colorOf)).toEqual([HTMLColor.CRYSTAL_LEVEL, '#EDEEF0']);
  // A bearer who is reborn takes along what the crystal had of it.
  const bearer = heroes()[4];
  game.player.updateHero({ cardonlyid: bearer.OnlyID, lev: lowest - 5 });
  game.wait(100);
  // Just lower, not lower by five: another hero may be the fifth now and hold the crystal above
  // lowest - 5.
  expect(free.Level).toBeLessThan(lowest);
  game.player.updateHero({ cardonlyid: bearer.OnlyID, lev: lowest });
  game.wait(100);
  expect(free.Level).toBe(Math.min(lowest, free.Tpl.maxCrystalLvl));
  // What it has of its own can't be raised meanwhile, nor taken out as if it were its own.
  SysRef.sendRpcNotice('3.32', { cardonlyid: free.OnlyID, lev: free.Level + 1 });
  game.wait(100);
  expect(game.messages()).toContain('该英雄正在水晶中共鸣，请先取下');
  game.tap(page.listSlot.cells[0]);
  game.tap(game.shown(LevStateRemove.getMe()).btnDone);
  game.wait(200);
  expect(free.Level).toBe(own);
  // The place is the same as before, but it is cooling now, so the tap leads to the offer to end
  // the wait.
  game.tap(page.listSlot.cells[0]);
  const { btnDone } = game.shown(LevStateCD.getMe());
  expect(btnDone.label).toBe('100鸣玉');
  // Pays away all there is, to make the player short.
  game.player.pay(`701002_${game.player.count(701002)}`);
  game.wait(100);
  // Takes off the messages gathered so far, as the next check compares the whole list.
  game.messages();
  game.tap(btnDone);
  expect(game.messages()).toEqual(['鸣玉不足']);
  // Being short also brings up the window for recharging, which has to go before the test can move
  // on.
  game.shown(SysRef.rechargeManager);
  SysRef.rechargeManager.closeMe();
  LevStateCD.getMe().closeMe();
  // After a day the wait is over, so the tap on the place leads straight to choosing a hero.
  game.wait(DAY);
  game.tap(game.shown(SysRef.crystalLevel).listSlot.cells[0]);
  expect(LevStateConsecrate.getMe().isOpen).toBe(true);
});

test('places open one after another, for shards', (game) => {
  game.player.pay(`637420_${game.player.count(637420)}`);
  const page = game.open(SysRef.crystalLevel);
  game.wait(100);
  game.messages();
  // Three places are open, so index 3 is the next one and index 4 has to be refused.
  game.tap(page.listSlot.cells[4]);
  expect(game.messages()).toEqual(['请先解锁前面的位置']);
  game.tap(page.listSlot.cells[3]);
  const { btnItem } = game.shown(LevStateUnlock.getMe());
  game.tap(btnItem);
  expect(game.messages()).toEqual([expect.stringContaining('不足')]);
  GetWayTip.getMe().closeMe();
  game.player.gain('637420_5');
  game.wait(100);
  const before = game.player.count(637420);
  // The window stayed open when the player was short, so the same button now pays 5 shards and
  // opens the fourth place.
  game.tap(btnItem);
  game.wait(200);
  expect([SysRef.levelShareMaster.openedSlotNum, before - game.player.count(637420)]).toEqual([4, 5]);
});

test('the resonance lends the star and the level of the consecrated hero', (game) => {
  const [model, second] = addPair(game);
  const before = [second.Star, second.Level];
  // 0 and 3 are CONSECRATE and PUT of RealmAsk: the lender has to be there before somebody can
  // borrow from it.
  SysRef.levState.request(0, [model.OnlyID]);
  SysRef.levState.request(3, [second.OnlyID, 0]);
  game.wait(200);
  // The borrower came with level 2 and now has the lender's 50, along with its 13 stars.
  expect([second.Star, second.Level]).toEqual([13, 50]);
  // Whoever borrows a level can't hold the crystal up with it, and has what the lender has by now.
  expect(SysRef.levelShareMaster.crystal.outside).not.toContain(second);
  game.player.updateHero({ cardonlyid: model.OnlyID, lev: 60 });
  game.wait(100);
  expect(second.Level).toBe(60);
  // Its star isn't its own: it pays for nobody's growth, and can't rise.
  expect(CardTool.getCardsById(second.CardID)).not.toContain(second);
  CardPanel.getMe().openCard(second);
  game.shown(CardPanel.getMe());
  game.messages();
  CardPanel.getMe().reqUpStar();
  // The empty list shows that the client refuses by itself and sends no request.
  expect([game.messages(), game.sent('3.56')]).toEqual([['该英雄正在水晶中共鸣，请先取下'], []]);
  // Putting in a hero who already stands there must not turn the lent star and level into its own.
  // After TAKE, which is 4, it has to be what it was at the start.
  SysRef.levState.request(3, [second.OnlyID, 0]);
  SysRef.levState.request(4, [second.OnlyID]);
  game.wait(200);
  expect([second.Star, second.Level]).toEqual(before);
});

test('places beside nobody ask for the hero in the middle first, and the next one can be opened all the same', (game) => {
  const page = game.open(SysRef.levState);
  game.tap(page.listState.cells[0]);
  expect([game.messages(), LevStateConsecrate.getMe().isOpen]).toEqual([['请先供奉一位英雄'], false]);
  game.player.gain('637420_10');
  game.wait(100);
  expect(page.listState.array[0].canOpen).toBe(true);
  // The cell after the open place is the one to unlock, and this works though nobody is
  // consecrated yet.
  game.tap(page.listState.cells[1]);
  game.tap(game.shown(LevStateUnlock.getMe()).btnItem);
  game.wait(200);
  expect(page.listState.array[0].locknum).toBe(2);
});

test('the resonance waits for a hero of many stars', (game) => {
  // Leaves nobody with 11 stars or more, so the camp has no hero that could be consecrated.
  game.player.removeHeroes(
    heroes()
      .filter(({ Star }) => Star >= 11)
      .map(({ OnlyID }) => OnlyID),
  );
  game.wait(100);
  const page = game.open(SysRef.levState);
  expect(page.labNone.text).toBe('英雄升到凡蜕境后，可在此供奉');
  // Sent past the window, to show that the server refuses a hero with too few stars as well.
  SysRef.levState.request(0, [heroes()[0].OnlyID]);
  game.wait(100);
  expect(page.boxHero.visible).toBe(false);
  SysRef.levState.closeMe();
  const [model, second] = addPair(game);
  game.open(SysRef.levState);
  // Once a hero with enough stars has come, the hint changes from what is needed to an invitation.
  expect(page.labNone.text).toBe('点此供奉一位英雄');
  SysRef.levState.request(0, [model.OnlyID]);
  SysRef.levState.request(3, [second.OnlyID, 0]);
  game.wait(200);
  expect(second.Star).toBe(13);
});

test('a consecrated hero that lends its level leaves only after the player has heard who goes with it', (game) => {
  const [model, { OnlyID: second }] = addPair(game);
  const { levState } = SysRef;
  levState.request(0, [model.OnlyID]);
  levState.request(3, [second, 0]);
  game.wait(200);
  const leave = () => {
    // The hero is passed as the one selected, since without it there would be no button to take it
    // away.
    LevStateConsecrate.getMe().setattribute(model.Camp, model.OnlyID);
    game.tap(game.shown(LevStateConsecrate.getMe()).btnCancel);
    return game.shown(MessageBox.getMe());
  };
  const box = leave();
  expect(box.htmlMsg.innerHTML).toContain('1位英雄');
  game.tap(box.btnCancel);
  game.wait(200);
  // Saying no leaves both the lender and the borrower where they are.
  expect([levState.modelOf(model.Camp), levState.holds(second)]).toEqual([model.OnlyID, true]);
  game.tap(leave().btnSure);
  game.wait(200);
  // Saying yes takes out both, though the request names just the camp.
  expect([levState.modelOf(model.Camp), levState.holds(second)]).toEqual([0, false]);
});

test('of equal heroes the same five hold the crystal up for the player and the server', (game) => {
  const [{ Tpl }] = heroes();
  for (const i of [0, 1, 2, 3, 4, 5, 6, 7])
    game.player.updateHero({ cardonlyid: 9900 - i, cardid: Tpl.sign * 100 + 5 + (i % 3), lev: 150 });
  game.wait(100);
  const { bearers, outside } = SysRef.levelShareMaster.crystal;
  // Skips the five bearers and takes the three heroes after them, at 5, 6 and 7, for places 0, 1
  // and 2.
  for (const [place, { OnlyID: hero }] of outside.slice(bearers.length, 8).entries())
    SysRef.sendRpcNotice('58.1', { type: 2, place, hero });
  game.wait(100);
  // Three filled seats mean that the server took none of these heroes for a bearer. If it ordered
  // equals differently, it would refuse one.
  expect(SysRef.levelShareMaster.crystal.seats.filter(({ card }) => card)).toHaveLength(3);
});

/** Somebody who can be consecrated, and another of the camp who can stand by. */
function addPair(game: Game): readonly [Card, Card] {
  game.player.updateHero({ cardonlyid: 9998, cardid: 100313, lev: 50 });
  game.player.updateHero({ cardonlyid: 9999, cardid: 100311, lev: 2 });
  // The client needs to hear of both heroes before their cards can be looked up.
  game.wait(100);
  return [CardTool.getCard(9998)!, CardTool.getCard(9999)!];
}

test('dew gathers while the player is away, as much as the crystal holds', (game) => {
  const page = game.open(SysRef.crystalBuff);
  const before = game.player.count(637421);
  expect(page.btnStuff.disabled).toBe(true);
  game.wait(DAY);
  // A whole day fills the crystal to its limit of 10.
  expect(SysRef.levelShareMaster.crystal.dew).toMatchObject({ drops: 10, most: 10 });
  SysRef.sendRpcNotice('58.1', { type: 6 });
  // Asked twice in a row, yet the count below rises by 10 and not by 20: the first request empties
  // the crystal.
  SysRef.sendRpcNotice('58.1', { type: 6 });
  game.wait(200);
  expect(game.player.count(637421)).toBe(before + 10);
});

test('a red dot tells that the crystal can hold no more dew, also to who does nothing', (game) => {
  // The same dot lights when the crystal can be blessed. With none of this item left, the dew
  // alone can light it.
  game.player.pay(`637421_${game.player.count(637421)}`);
  game.wait(100);
  expect(RDBinder.isOn(RDType.LC_STUFF_TIP)).toBe(false);
  // Six hours pass without a tap or a request, so it is the check made each minute that finds the
  // crystal full.
  game.wait(DAY / 4);
  expect(RDBinder.isOn(RDType.LC_STUFF_TIP)).toBe(true);
});

test('a place is free again when its hero is gone', (game) => {
  const free = heroes().findLast((card) => !card.disOper())!;
  const page = game.open(SysRef.crystalLevel);
  SysRef.sendRpcNotice('58.1', { type: 2, place: 0, hero: free.OnlyID });
  game.wait(200);
  game.player.removeHeroes([free.OnlyID]);
  const next = heroes().findLast((card) => !card.disOper())!;
  // Asks for the same place with no wait in between and nothing paid: a hero who is gone leaves no
  // cooling behind, unlike one who is taken out.
  SysRef.sendRpcNotice('58.1', { type: 2, place: 0, hero: next.OnlyID });
  game.wait(200);
  expect(page.listSlot.array[0].card).toBe(next);
});

test('whoever leaves the resonance gives back what only its star allowed, as the question lists it', (game) => {
  const PILL = 637440;
  const model = 900_100;
  const borrower = 900_101;
  // The lender has insqua 10 and the borrower 2. This gap is what lets the borrower use more than
  // its own form allows.
  game.player.updateHero({ cardonlyid: model, cardid: 100313, lev: 200, insqua: 10 });
  game.player.updateHero({ cardonlyid: borrower, cardid: 100105, lev: 30, insqua: 2 });
  resonate(game, model, borrower);
  game.player.gain(`${PILL}_9`);
  game.wait(100);
  const had = game.player.count(PILL);
  // The borrower takes nine pills and gets a pet while it has the lent star, so both depend on the
  // resonance.
  SysRef.sendRpcNotice('3.142', { cardonlyid: borrower, itemid: PILL, count: 9 });
  SysRef.sendRpcNotice('13.68', { ntype: 1903, cardonlyid: borrower });
  game.wait(100);
  expect(game.player.count(PILL)).toBe(had - 9);
  // Own level 30 and form 100105 are the values the borrower was made with above.
  LevStateRemove.getMe().setRemoveinfo(30, 100105, { card: CardTool.getCard(borrower)! });
  const question = game.shown(LevStateRemove.getMe());
  // The items come with an answer from the server, so the list is still empty right after opening.
  game.wait(100);
  expect(question.listBack.array).toMatchObject([{ dwBaseId: PILL, dwCount: 9 }]);
  expect(question.labLeaving.text).toBe('灵宠会离开');
  game.tap(question.btnDone);
  game.wait(200);
  // All nine pills are back, just as the question had listed them.
  expect(game.player.count(PILL)).toBe(had);
});
