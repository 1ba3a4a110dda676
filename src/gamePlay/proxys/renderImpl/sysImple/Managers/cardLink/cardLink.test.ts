/*
 * Links two heroes, undoes the link, and checks what this does to stars, levels, power, returned
 * items and teams. Some tests tap through the panels as a player would, others set heroes up with
 * updateHero and send the messages themselves. Steps that change a hero are followed by a wait
 * before the cards are read, since the client takes the change in later. Expected values come
 * partly from the test's own player, partly from a second hero built for comparison.
 */
import type { Card } from '#game';
import { CardPanel, CardTool, ReturnsPanel, SysRef } from '#game';
import { rankAt } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { CardLinkSuccess } from './CardLinkSuccess';

const YOUNG = 101105;
const PILL = 637440;
const SKILL = 300100;
/** What the skill is learned with. */
const BOOK = 206009;
/** A young hero opens the page, and chooses the first that is free. */
const link = (game: Game): { readonly young: () => Card; readonly partner: () => Card } => {
  game.player.gain(`${YOUNG}_1`);
  game.wait(300);
  // The player may own several with this CardID, so the last one is taken and from here on known
  // by its OnlyID.
  const { OnlyID } = CardTool.getCards().findLast(({ CardID }) => CardID === YOUNG)!;
  // Looked up at every call, so that a check after the link doesn't rest on a card fetched before
  // it.
  const young = () => CardTool.getCard(OnlyID)!;
  CardPanel.getMe().openCard(young());
  SysRef.cardLinkManager.openMe();
  const page = game.shown(SysRef.cardLinkManager);
  // A long press has nothing to tell of a hero.
  page.listCard.cells[0].onPointer('mousedown', { stageX: 0, stageY: 0 } as never);
  game.wait(700);
  // Busy heroes are in the list as well; without this search the selection could fall on one of
  // them.
  const index = page.listCard.array.findIndex(({ isBusy }) => !isBusy);
  page.listCard.selectedIndex = index;
  game.tap(page.btnLink);
  game.wait(300);
  // The page chose the partner, so its id is known only from the young hero's side of the finished
  // link.
  const partner = young().linkOnlyId;
  return { young, partner: () => CardTool.getCard(partner)! };
};

test('a young hero fights with the star of an old one, as strong as the server says', (game) => {
  const { partner, young } = link(game);
  // Stars, the cap of levels, attributes, and skills that are higher now.
  const { array: pairs } = game.shown(CardLinkSuccess.getMe()).listPairs;
  // Star and cap fill two rows at most, so more than five rows need at least four from attributes
  // and skills.
  expect(pairs.length).toBeGreaterThan(5);
  // Star is the lent value while ownStar stays at 5, and the link has to be readable from both
  // ends.
  expect([young().Star, young().ownStar, partner().linkOnlyId]).toEqual([partner().Star, 5, young().OnlyID]);
  expect(served(game, young().OnlyID)).toBe(Math.round(young().Cp));
  expect(SysRef.cardLinkManager.isCanUpStar(young())).toBe(false);
});

test('all that only the lent star allowed comes back, as the player was told before', (game) => {
  const id = 900_102;
  const lender = 900_103;
  const fresh = 900_104;
  const young = () => CardTool.getCard(id)!;
  game.player.updateHero({ cardonlyid: id, cardid: YOUNG, lev: 80, insqua: 4 });
  game.player.updateHero({ cardonlyid: lender, cardid: 100313, lev: 200, insqua: 6 });
  SysRef.sendRpcNotice('28.192', { operate: 0, cardonlyid: id, lianjieonlyid: lender });
  game.wait(300);
  CardPanel.getMe().openCard(young());
  // Level 190 is reachable only with the lent star: the end of the test expects the level to fall
  // below it.
  game.player.updateHero({ cardonlyid: id, lev: 190, insqua: 6 });
  game.player.gain(`${PILL}_30|${BOOK}_10`);
  SysRef.sendRpcNotice('3.142', { cardonlyid: id, itemid: PILL, count: 30 });
  SysRef.sendRpcNotice('3.97', { cardonlyid: id, itemid: SKILL, pos: 1 });
  game.wait(300);
  // The 30 pills show as three entries in Pellet, and the skill sits at the position that was
  // sent, at level 1.
  expect([young().Pellet.length, young().tskill[1]]).toEqual([3, { skillid: SKILL, lev: 1 }]);
  SysRef.cardLinkManager.openMe();
  game.tap(game.shown(SysRef.cardLinkManager).btnUnLink);
  game.wait(300);
  const told = game.shown(ReturnsPanel.getMe()).listItem.array as readonly { dwBaseId: number; dwCount: number }[];
  expect(told.map(({ dwBaseId }) => dwBaseId)).toEqual(expect.arrayContaining([PILL, BOOK]));
  // Counted before the tap, so that only the gain is compared: an item held 4 times and promised
  // 30 times must then be there 34 times.
  const had = told.map(({ dwBaseId }) => game.player.count(dwBaseId));
  game.tap(game.shown(ReturnsPanel.getMe()).btnOper);
  game.wait(300);
  const got = told.map(({ dwBaseId }, i) => game.player.count(dwBaseId) - had[i]);
  expect(got).toEqual(told.map(({ dwCount }) => dwCount));
  expect([young().Star, young().linkOnlyId, young().Level < 190]).toEqual([5, 0, true]);
  // A fresh hero gets the rank and level that the undoing left. Equal power then shows that
  // neither pills nor skill still count for the young one.
  const { insqua, lev } = game.player.heroes.get(id)!;
  game.player.updateHero({ cardonlyid: fresh, cardid: YOUNG, insqua, lev });
  game.wait(100);
  expect(Math.round(young().Cp)).toBe(Math.round(CardTool.getCard(fresh)!.Cp));
});

test('two that are linked stay with their player, and never fight side by side', (game) => {
  const { partner, young } = link(game);
  const ids = [partner().OnlyID, young().OnlyID];
  SysRef.sendRpcNotice('3.79', { cardonlyid: ids });
  // The partner takes place 0 and the young hero place 1 of one team. The whole line-up is
  // refused, so infos stays empty instead of keeping the first.
  SysRef.sendRpcNotice('7.2', { ftype: 11, cardids: ids.map((cardonlyid, postype) => ({ cardonlyid, postype })) });
  game.wait(300);
  expect(ids.map((id) => game.player.heroes.has(id))).toEqual([true, true]);
  expect([game.player.teams[11].infos, game.messages()]).toEqual([
    [],
    expect.arrayContaining(['结缘的两位英雄不能同时上阵']),
  ]);
  // Each may fight in a team of its own.
  const cardids = ids.map((cardonlyid) => [{ cardonlyid, postype: 0 }]);
  // Three teams are sent, the last one empty; the first two are read back as types 24 and 25.
  SysRef.sendRpcNotice('7.20', { specialtype: 4, teams: [...cardids, []].map((team) => ({ cardids: team })) });
  game.wait(300);
  expect([24, 25].map((type) => game.player.teams[type].infos.map(({ cardonlyid }) => cardonlyid))).toEqual(
    ids.map((id) => [id]),
  );
});

test('the star of an ascended hero counts the same for both sides, whatever star tasks the young one has done', (game) => {
  const lender = 900_100;
  const borrower = 900_101;
  game.player.updateHero({ cardonlyid: lender, cardid: 100315, lev: 200, insqua: 6 });
  // The task value is what sets this case apart: with it, the client's power must still equal
  // powerOf.
  game.player.updateHero({ cardonlyid: borrower, cardid: YOUNG, lev: 80, insqua: 4, task: 1 });
  game.wait(100);
  SysRef.sendRpcNotice('28.192', { operate: 0, cardonlyid: borrower, lianjieonlyid: lender });
  game.wait(300);
  const card = CardTool.getCard(borrower)!;
  expect([card.Star, Math.round(card.Cp)]).toEqual([15, Math.round(game.player.powerOf(borrower))]);
});

test('a partner that leaves its line-up can be chosen at once', (game) => {
  game.player.gain(`${YOUNG}_1`);
  game.wait(300);
  CardPanel.getMe().openCard(CardTool.getCards().findLast(({ CardID }) => CardID === YOUNG)!);
  SysRef.cardLinkManager.openMe();
  const { btnLink, listCard } = game.shown(SysRef.cardLinkManager);
  const fighter = listCard.array.findIndex(({ item }) => CardTool.isInTeam((item.card as Card).OnlyID));
  expect(listCard.array[fighter].isBusy).toBe(true);
  // Selecting a busy hero brings up a question first. Once confirmed it is free, but has to be
  // selected again before the button works.
  listCard.selectedIndex = fighter;
  game.confirm();
  game.wait(500);
  expect(listCard.array[fighter].isBusy).toBe(false);
  listCard.selectedIndex = fighter;
  expect(btnLink.disabled).toBe(false);
});

test('whoever has lost levels with a lent star can rise again', (game) => {
  const id = 900_105;
  const lender = 900_106;
  // Plenty of everything, so that no cost stops the level taps below.
  game.player.gain('701001_99999999|701013_99999999|206006_9999');
  game.player.updateHero({ cardonlyid: id, cardid: YOUNG, lev: 70, insqua: 4 });
  game.player.updateHero({ cardonlyid: lender, cardid: 100313, lev: 200, insqua: 6 });
  const link = (operate: number): void => {
    SysRef.sendRpcNotice('28.192', { operate, cardonlyid: id, lianjieonlyid: lender });
    game.wait(300);
  };
  link(0);
  // This one object is read to the end, so the link, its undoing and the new star must all show in
  // its Level.
  const card = CardTool.getCard(id)!;
  CardPanel.getMe().openCard(card);
  const panel = game.shown(CardPanel.getMe());
  // The rank is already that of level 86, so the tap raises the level from 85 to 86 and isn't used
  // up by a rank.
  game.player.updateHero({ cardonlyid: id, lev: 85, insqua: rankAt(86) });
  game.wait(300);
  game.tap(panel.btnLevOne);
  game.wait(300);
  const lent = card.Level;
  link(1);
  game.closeRewards();
  const alone = card.Level;
  // A star of its own makes room for more levels.
  game.player.updateHero({ cardonlyid: id, cardid: YOUNG + 1, insqua: rankAt(81) });
  game.wait(300);
  game.tap(panel.btnLevOne);
  game.wait(300);
  // 86 with the lent star, cut to 80 without it, and 81 after one tap with the next star of its
  // own.
  expect([lent, alone, card.Level]).toEqual([86, 80, 81]);
});
