/*
 * Plays the pill page through the game: filling a hero and giving all back, having no pills,
 * having lost the stars, and having too few from the start. Each test takes a hero from grown,
 * which sets its star, and then arranges pills as its case needs. The checks read the page, the
 * bag, the hero's power and the messages, so client and server are tested together.
 */
import { CardTool, GetWayTip, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { PelletTip } from './PelletTip';

const PILL = 637440;
const grown = (game: Game, star = 7) => {
  const card = CardTool.getCards().find((each) => !each.disOper())!;
  // The card id is the sign times 100 plus the star: sign 12 at star 7 gives 1207.
  game.player.updateHero({ cardonlyid: card.OnlyID, cardid: card.Tpl.sign * 100 + star });
  return card;
};

test('a hero takes pills up to what its star bears, grows by them, and gives them all back', (game) => {
  const card = grown(game);
  game.player.gain(`${PILL}_20`);
  // Counted after the gain, so giving everything back has to lead to exactly this number.
  const before = game.player.count(PILL);
  SysRef.cardMain.openCard(card);
  SysRef.pelletManager.openMe();
  const page = game.shown(SysRef.pelletManager);
  const power = card.Cp;
  expect([SysRef.pelletManager.checkTipCard(card), page.btnBack.visible]).toEqual([true, false]);
  game.tap(page.btnEatMany);
  game.wait(1000);
  game.tap(page.btnEatMany);
  // The first tap takes 10 and the second finds room for only 5, which makes the 15 below. Each
  // wait outlasts the cell's count of 600.
  game.wait(1000);
  expect(page.listAttr.array.map(({ max, value }) => [value, max])).toEqual([
    [5000, 5000],
    [500, 500],
    [250, 250],
  ]);
  expect([before - game.player.count(PILL), card.Cp > power, page.btnEat.disabled]).toEqual([15, true, true]);
  expect(SysRef.pelletManager.checkTipCard(card)).toBe(false);
  game.tap(page.btnBack);
  const question = game.shown(PelletTip.getMe());
  expect(question.listItems.array).toMatchObject([{ dwBaseId: PILL, dwCount: 15 }]);
  game.tap(question.btnSell);
  game.wait(300);
  expect([game.player.count(PILL), card.Cp, page.btnBack.visible]).toEqual([before, power, false]);
});

test('who has no pills is led to where there are some', (game) => {
  const card = grown(game);
  game.player.pay(`${PILL}_${game.player.count(PILL)}`);
  game.wait(100);
  SysRef.cardMain.openCard(card);
  game.tap(game.open(SysRef.pelletManager).btnEat);
  expect(game.messages()).toEqual(['百草灵丹不足']);
  game.shown(GetWayTip.getMe());
});

test('who has lost the stars for pills still gives them back', (game) => {
  const card = grown(game, 5);
  // Handed to the client as a message, since a hero of 5 stars could not take these pills by
  // asking.
  game.receive('3.46', { cardinfo: { ...card.Data, danyao: [{ itemid: 1, itemcount: 2 }] } });
  SysRef.cardMain.openCard(card);
  const page = game.open(SysRef.pelletManager);
  expect([page.btnEat.disabled, page.btnBack.visible, SysRef.pelletManager.checkTipCard(card)]).toEqual([
    true,
    true,
    false,
  ]);
});

test('heroes of few stars have no such page, and the server refuses them', (game) => {
  const card = grown(game, 5);
  game.player.gain(`${PILL}_1`);
  expect([SysRef.pelletManager.fits(card), SysRef.pelletManager.checkTipCard(card)]).toEqual([false, false]);
  // Sent directly, because the page with the button is closed to this hero.
  SysRef.sendRpcNotice('3.142', { cardonlyid: card.OnlyID, itemid: PILL, count: 1 });
  game.wait(100);
  expect(game.messages()).toEqual(['这位英雄还不能服用灵丹']);
});
