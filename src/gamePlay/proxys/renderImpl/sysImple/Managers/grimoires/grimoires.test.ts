/*
 * Plays through wearing, the ban on twins, growth by copies, refunds and the loss of places
 * against the sample's answers. The tests tap the panels or call `operate` directly, then read bag
 * and hero again. `hero()` and `books()` search anew with each call, so they show the state after
 * the answer.
 */
import type { Card } from '#game';
import { CardPanel, CardTool, ReturnsPanel, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { GrimoiresTips } from './GrimoiresTips';
import { GrimoiresUpLevelPanel } from './GrimoiresUpLevelPanel';

/**
 * The sample's starting stock holds four copies of the first and two of the second, so there are
 * enough to use up or to compare.
 */
const LEAD = 637640;
const SUPPORT = 637643;
const hero = (): Card => CardTool.getCards().find(({ Star }) => Star >= 10)!;
const books = (id: number) => SysRef.grimoiresManager.bag.filter(({ itemid }) => itemid === id);
/** Of a hero to whom all places are open. */
const openPage = (game: Game) => {
  game.player.updateHero({ cardonlyid: hero().OnlyID, lev: 80, insqua: 4 });
  game.wait(100);
  CardPanel.getMe().openCard(hero());
  SysRef.grimoiresManager.openMe();
  return game.shown(SysRef.grimoiresManager);
};

test('a hero reads one grimoire that leads and four others, and is as strong as the server says', (game) => {
  const page = openPage(game);
  const before = hero().Cp;
  game.tap(page.btnWearBest);
  game.wait(300);
  const read = hero().grimoires.map(({ itemid }) => itemid);
  // Place 0 is the leading one. Five different ids without a 0 mean that each place is filled and
  // no kind comes twice.
  expect([read[0], new Set(read).size, read.includes(0)]).toEqual([LEAD, 5, false]);
  expect(hero().Cp).toBeGreaterThan(before);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
});

test('of each grimoire a hero reads one copy', (game) => {
  const page = openPage(game);
  game.tap(page.btnWearBest);
  game.wait(300);
  const free = books(SUPPORT).find(({ cardonlyid }) => !cardonlyid)!;
  const worn = books(SUPPORT).find(({ cardonlyid }) => cardonlyid)!;
  // Any place but that of the worn copy: in the same place the shelf would swap the two copies
  // instead of refusing.
  const other = worn.cardpos === 1 ? 2 : 1;
  SysRef.grimoiresManager.operate(2, free.onlyid, { cardonlyid: hero().OnlyID, cardpos: other });
  game.wait(300);
  expect(game.messages()).toContain('同类的只能佩戴一件');
});

test('it grows by copies of itself, and a reset gives back every one of them', (game) => {
  const count = books(LEAD).length;
  const [{ onlyid }] = books(LEAD);
  const book = () => SysRef.grimoiresManager.find(onlyid)!;
  GrimoiresUpLevelPanel.getMe().open(book());
  const panel = game.shown(GrimoiresUpLevelPanel.getMe());
  game.tap(panel.btnRaise);
  game.tap(panel.btnRaise);
  // Two rises at one copy each: level 1 becomes 3, and two books are gone from the bag.
  expect([book().lev, books(LEAD).length]).toEqual([3, count - 2]);
  GrimoiresUpLevelPanel.getMe().closeMe();
  GrimoiresTips.getMe().open(book());
  game.tap(game.shown(GrimoiresTips.getMe()).btnReset);
  const reset = game.shown(ReturnsPanel.getMe());
  expect(reset.listItem.array).toEqual([{ dwBaseId: LEAD, dwCount: 2 }]);
  game.tap(reset.btnOper);
  // The two copies are back and the book itself stayed, so the count is the one from the
  // beginning.
  expect([book().lev, books(LEAD).length]).toEqual([1, count]);
});

test('copies that have read something give it back when they are used up', (game) => {
  const count = books(LEAD).length;
  // First `a` reads `b`, then `c` reads `a`. Two copies are spent, but `b` comes back as the
  // refund for `a`, so of four books three remain.
  const [a, b, c] = books(LEAD).map(({ onlyid }) => onlyid);
  SysRef.grimoiresManager.operate(0, a, { costonlyids: [b] });
  game.wait(300);
  SysRef.grimoiresManager.operate(0, c, { costonlyids: [a] });
  game.wait(300);
  expect([SysRef.grimoiresManager.find(c)!.lev, books(LEAD).length]).toEqual([2, count - 1]);
});

test('what a hero can no longer read goes back to the shelf', (game) => {
  game.player.gain('101105_1');
  game.wait(300);
  const { OnlyID } = CardTool.getCards().findLast(({ CardID }) => CardID === 101105)!;
  const card = (): Card => CardTool.getCard(OnlyID)!;
  // The new hero takes on the CardID, level and insqua that open all places. Setting its CardID
  // back to 101105 below shuts them again.
  game.player.updateHero({ cardonlyid: OnlyID, cardid: hero().CardID, lev: 80, insqua: 4 });
  game.wait(100);
  CardPanel.getMe().openCard(card());
  SysRef.grimoiresManager.openMe();
  game.tap(game.shown(SysRef.grimoiresManager).btnWearBest);
  game.wait(300);
  expect(card().grimoires.every(({ itemid }) => itemid)).toBe(true);
  game.player.updateHero({ cardonlyid: OnlyID, cardid: 101105 });
  game.wait(300);
  expect(card().grimoires.some(({ itemid }) => itemid)).toBe(false);
  // Ownership is kept twice, in the hero's own list and on each book in the bag, so both are
  // checked.
  expect(SysRef.grimoiresManager.bag.some(({ cardonlyid }) => cardonlyid === OnlyID)).toBe(false);
});
