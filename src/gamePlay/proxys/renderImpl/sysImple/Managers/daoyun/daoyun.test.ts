/*
 * Plays the talents through the windows and compares the client's card with what the player's side
 * holds. Every test starts from `ascended`, which turns one hero into an ascended one. The waits
 * let updates and answers arrive before anything is read.
 */
import { BackPrevTip2, CardTool, GameAction, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { DaoYunBag } from './DaoYunBag';
import { DaoYunTip } from './DaoYunTip';
import { DaoYunUp } from './DaoYunUp';

const ID = 900_001;
const STONE = 637460;
/**
 * The card is fetched once and read again after later changes, so the tests rely on updates
 * reaching this same object.
 */
const ascended = (game: Game) => {
  game.player.updateHero({ cardonlyid: ID, cardid: 100313, lev: 200, insqua: 6 });
  game.wait(100);
  return CardTool.getCard(ID)!;
};

test('ascension brings a talent; it rises, can be another one, and gives back exactly what was shown', (game) => {
  const card = ascended(game);
  game.player.gain(`${STONE}_100`);
  game.wait(100);
  // Counted after the gain and before any raise, so that the cost and the full return can both be
  // measured against it.
  const held = game.player.count(STONE);
  const power = card.Cp;
  SysRef.cardMain.openCard(card);
  game.tap(game.shown(SysRef.cardMain).btnDaoYun);
  const tip = game.shown(DaoYunTip.getMe());
  // At level 1 there is nothing to reset, and the mark is lit because stars and stones suffice for
  // level 2.
  expect([card.DaoyunSkillLev, tip.btnReset.visible, tip.imgTipRpl.visible]).toEqual([1, false, true]);
  game.tap(tip.btnUp);
  const panel = game.shown(DaoYunUp.getMe());
  game.tap(panel.btnUp);
  game.wait(100);
  game.tap(panel.btnUp);
  game.wait(100);
  expect([card.DaoyunSkillLev, held - game.player.count(STONE), card.Cp > power]).toEqual([3, 60, true]);
  // Both sides reckon the power for themselves; with 0 digits they may differ by less than 0.5.
  expect(game.player.powerOf(ID)).toBeCloseTo(card.Cp, 0);

  const first = card.DaoyunSkillId;
  DaoYunBag.getMe().showMe(card);
  // The bag puts the worn talent first, so the second cell is a different one.
  const other = game.shown(DaoYunBag.getMe()).listTalent.cells[1];
  game.tap(other, 'btnTake');
  game.wait(100);
  expect([card.DaoyunSkillId === first, card.DaoyunSkillLev]).toEqual([false, 3]);

  DaoYunTip.getMe().open(card);
  game.tap(game.shown(DaoYunTip.getMe()).btnReset);
  const question = game.shown(BackPrevTip2.getMe());
  expect(question.listItems.array).toMatchObject([{ dwBaseId: STONE, dwCount: 60 }]);
  // Just past the three seconds for which the tip holds back the confirmation.
  game.wait(3100);
  game.tap(question.btnDone);
  game.wait(100);
  expect([card.DaoyunSkillLev, game.player.count(STONE)]).toEqual([1, held]);
});

test('its function leads to the strongest hero that has a talent', (game) => {
  const card = ascended(game);
  GameAction.open(197);
  game.wait(500);
  expect([SysRef.cardMain.card, DaoYunTip.getMe().isOpen]).toEqual([card, true]);
});

test('a hero of few stars has no talent, and one that is used up gives its stones back', (game) => {
  const card = ascended(game);
  // Level 4 is set directly and no stones are paid; the returns follow from the level alone, 130
  // up to it.
  game.player.updateHero({ cardonlyid: ID, daoyun: { itemid: card.DaoyunSkillId, itemcount: 4 } });
  game.player.updateHero({ cardonlyid: ID + 1, cardid: 100105 });
  game.wait(100);
  expect(CardTool.getCard(ID + 1)?.DaoyunSkill).toBe(null);
  const held = game.player.count(STONE);
  expect(CardTool.getReturns(card)).toEqual([{ dwBaseId: STONE, dwCount: 130 }]);
  // The player's side must give back the same 130 that the client has foretold.
  game.player.removeHeroes([ID]);
  expect(game.player.count(STONE) - held).toBe(130);
});
