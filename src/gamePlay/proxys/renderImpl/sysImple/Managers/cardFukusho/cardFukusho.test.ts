import { CardTool, MessageBox, OpenGridTpl, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { DeputySeat } from './DeputySeat';
import { gainsOf } from './deputyGains';

/** A hero of a camp with this star that does nothing else; `form` is the last two digits of its id. */
const grown = (game: Game, sign: number, star: number) => {
  const cardonlyid = 900_000 + sign * 10 + star;
  game.player.updateHero({ cardonlyid, cardid: sign * 100 + star });
  game.wait(50);
  return CardTool.getCard(cardonlyid)!;
};

/** 1001 takes two heroes of camp 0 in its first places, and 1005 in the third. */
const open = (game: Game, star = 9) => {
  const main = grown(game, 1001, star);
  SysRef.cardMain.openCard(main);
  SysRef.cardFukushoManager.openMe();
  return { main, page: game.shown(SysRef.cardFukushoManager) };
};

test('a deputy strengthens its hero, also by what it grows, until it leaves', (game) => {
  const deputy = grown(game, 1003, 7);
  const { main, page } = open(game);
  const before = main.Cp;
  expect(SysRef.cardFukushoManager.checkTip(main)).toBe(true);
  game.tap(page.box0);
  const dialog = game.shown(SysRef.cardFukushoGrid);
  expect([dialog._sisName.text, dialog.btnsave.disabled, dialog.btnRemove.visible]).toEqual([
    '尚未选择副将',
    true,
    false,
  ]);
  game.tap(dialog.listCard.cells[dialog.listCard.array.findIndex(({ card }) => card === deputy)]);
  game.tap(dialog.btnsave);
  game.wait(100);
  expect(SysRef.cardFukushoGrid.isOpen).toBe(false);
  const first = main.Cp;
  expect([main.sisCards, first > before]).toEqual([[{ Index: 0, BagId: deputy.OnlyID }], true]);
  // Its place says how much that was, and the server reckons the same.
  const told = (page.box0 as DeputySeat).nodes.labGain.text.replace(/\D/g, '');
  expect(Number(told)).toBe(Math.round(first - before));
  expect(game.player.powerOf(main.OnlyID)).toBeCloseTo(first, 0);
  game.player.updateHero({ cardonlyid: deputy.OnlyID, cardid: 100309, lev: 160, insqua: 6 });
  game.wait(100);
  expect(main.Cp).toBeGreaterThan(first);
  expect(game.player.powerOf(main.OnlyID)).toBeCloseTo(main.Cp, 0);

  expect(deputy.disOper()).toBe(6);
  expect(main.disOper()).toBe(8);
  deputy.disOper(true);
  game.confirm();
  game.wait(100);
  expect([main.sisCards, main.Cp, deputy.disOper()]).toEqual([[], before, 0]);
});

test('whoever serves another hero is served by nobody, and can be set free right there', (game) => {
  const deputy = grown(game, 1001, 9);
  grown(game, 1003, 7);
  const main = CardTool.getCards().find(({ Sign }) => Sign === 1003) ?? grown(game, 1003, 9);
  game.player.updateHero({ cardonlyid: main.OnlyID, cardid: 100309 });
  game.wait(50);
  expect(SysRef.cardFukushoManager.checkTip(deputy)).toBe(true);
  SysRef.sendRpcNotice('2.89', { srconlyid: main.OnlyID, targetonlyid: deputy.OnlyID, gridindex: 0 });
  game.wait(100);
  SysRef.cardMain.openCard(deputy);
  const page = game.open(SysRef.cardFukushoManager);
  expect(SysRef.cardFukushoManager.checkTip(deputy)).toBe(false);
  game.tap(page.box0);
  expect(SysRef.cardFukushoGrid.isOpen).toBe(false);
  game.confirm();
  game.wait(100);
  expect([main.sisCards, SysRef.cardFukushoManager.checkTip(deputy)]).toEqual([[], true]);
});

test('a busy hero is not chosen, and says what it does', (game) => {
  const deputy = grown(game, 1003, 7);
  const { page } = open(game);
  game.player.lockedHeroes.add(deputy.OnlyID);
  deputy.locked = true;
  game.tap(page.box0);
  const dialog = game.shown(SysRef.cardFukushoGrid);
  game.tap(dialog.listCard.cells[dialog.listCard.array.findIndex(({ card }) => card === deputy)]);
  expect([MessageBox.getMe().isOpen, dialog.btnsave.disabled]).toEqual([true, true]);
});

test('a hero that another one lets go can be chosen in the same dialog', (game) => {
  const deputy = grown(game, 1003, 7);
  const other = grown(game, 1001, 8);
  SysRef.sendRpcNotice('2.89', { srconlyid: other.OnlyID, targetonlyid: deputy.OnlyID, gridindex: 0 });
  const { main, page } = open(game);
  game.tap(page.box0);
  const dialog = game.shown(SysRef.cardFukushoGrid);
  const choose = (): void =>
    game.tap(dialog.listCard.cells[dialog.listCard.array.findIndex(({ card }) => card === deputy)]);
  choose();
  game.confirm();
  game.wait(100);
  expect([other.sisCards, SysRef.cardFukushoGrid.isOpen]).toEqual([[], true]);
  expect(dialog.listCard.array.find(({ card }) => card === deputy)?.isBusy).toBe(false);
  choose();
  game.tap(dialog.btnsave);
  game.wait(100);
  expect([main.sisCards, SysRef.cardFukushoGrid.isOpen]).toEqual([[{ Index: 0, BagId: deputy.OnlyID }], false]);
});

test('whoever is used up or falls back leaves no place taken', (game) => {
  const first = grown(game, 1003, 7);
  const second = grown(game, 1004, 7);
  const { main } = open(game);
  for (const [gridindex, { OnlyID: targetonlyid }] of [first, second].entries())
    SysRef.sendRpcNotice('2.89', { srconlyid: main.OnlyID, targetonlyid, gridindex });
  game.wait(100);
  expect(main.sisCards).toHaveLength(2);
  game.player.removeHeroes([first.OnlyID]);
  game.wait(100);
  expect(main.sisCards).toEqual([{ Index: 1, BagId: second.OnlyID }]);
  // The second place opens at seven stars.
  game.player.updateHero({ cardonlyid: main.OnlyID, cardid: 100106 });
  game.wait(100);
  expect([main.sisCards, second.disOper()]).toEqual([[], 0]);
});

test('a place counts the highest star with a row, and the first tier that holds the power', () => {
  const of = (Star: number, Cp: number) => gainsOf(1001, 0, { Star, Cp });
  expect(of(5, 6000).tier).toBe(0);
  expect(of(5, 6001).tier).toBe(1);
  expect(of(5, 0).star).toEqual(of(5, 1e5).star);
  expect(of(7, 0).star).not.toEqual(of(5, 0).star);
  expect(OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fukusho)).toHaveLength(4);
});

test('the server keeps a deputy from being given up, and out of line-ups', (game) => {
  const deputy = grown(game, 1003, 7);
  const { main } = open(game);
  SysRef.sendRpcNotice('2.89', { srconlyid: main.OnlyID, targetonlyid: deputy.OnlyID, gridindex: 0 });
  SysRef.sendRpcNotice('3.79', { cardonlyid: [deputy.OnlyID] });
  SysRef.sendRpcNotice('7.2', { ftype: 11, cardids: [{ cardonlyid: deputy.OnlyID, postype: 0 }] });
  game.wait(100);
  expect([game.player.heroes.has(deputy.OnlyID), main.sisCards.length]).toEqual([true, 1]);
  expect([game.player.teams[11].infos, game.messages()]).toEqual([
    ...[[], expect.arrayContaining(['阵容中有无法上阵的英雄'])],
  ]);
});

test('who has a pet neither serves nor goes, and who is being turned into another only goes once that is off', (game) => {
  const deputy = grown(game, 1003, 7);
  const { main } = open(game);
  game.player.updateHero({ cardonlyid: deputy.OnlyID, petId: 5 });
  game.player.updateHero({ cardonlyid: 9001, cardid: 500205, lev: 30 });
  game.player.gain('651280_20');
  SysRef.sendRpcNotice('2.89', { srconlyid: main.OnlyID, targetonlyid: deputy.OnlyID, gridindex: 0 });
  SysRef.sendRpcNotice('28.81', { cardonlyid: 9001 });
  const giveUp = (id: number): boolean => {
    SysRef.sendRpcNotice('3.79', { cardonlyid: [id] });
    game.wait(100);
    return !game.player.heroes.has(id);
  };
  expect([main.sisCards, giveUp(deputy.OnlyID), giveUp(9001)]).toEqual([[], false, false]);
  SysRef.sendRpcNotice('28.81', { iscancel: true });
  expect(giveUp(9001)).toBe(true);
});
