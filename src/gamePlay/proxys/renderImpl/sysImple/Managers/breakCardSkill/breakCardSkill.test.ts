/*
 * Plays breakthroughs through the real page and compares stones, free copies, power and stored
 * floors before and after. The helper open gives a fixed hero the materials and shows the page;
 * climb taps once and waits for the answer to arrive. The cases cover climbing with a reset, a
 * hero short of stars that is then removed, and a hero that turns into another form.
 */
import { CardTool, SkillLevelsTip, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { BreakCardSkillReborn } from './BreakCardSkillReborn';

const ART = 10012;
const STONE = 206019;
const ID = 900_001;

/**
 * The hero must be updated before getCard can find it, hence the wait in between. The form decides
 * the stars: the default one may climb, while 100110 is refused for lack of them.
 */
const open = (game: Game, form = 100111) => {
  game.player.updateHero({ cardonlyid: ID, cardid: form, lev: 160, insqua: 6 });
  game.player.gain(`${STONE}_500|701001_5000000|701013_5000000|701002_1000`);
  game.wait(100);
  const card = CardTool.getCard(ID)!;
  SysRef.breakCardSkill.open({ card });
  return { card, page: game.shown(SysRef.breakCardSkill) };
};
const climb = (game: Game, page: ReturnType<typeof open>['page']): void => {
  game.tap(page.btnBreakCard);
  game.wait(100);
};

test('a skill climbs, grows at its fifth floor, and gives back exactly what was shown', (game) => {
  const { card, page } = open(game);
  const held = (): number => game.player.count(STONE);
  const copies = (): number => CardTool.getCardsById(100105).length;
  const before = held();
  const power = card.Cp;
  expect([SysRef.breakCardSkill.checkTips(card), page.btnRebron.visible, page.listCardStar.visible]).toEqual([
    ...[true, false, false],
  ]);
  // Four floors cost 72 stones together and leave the skill at level 3; the fifth takes 40 more,
  // which makes 112, and brings level 4.
  for (let i = 0; i < 4; i++) climb(game, page);
  expect([before - held(), card.showSkills[1].dwLevel]).toEqual([72, 3]);
  // The fifth floor uses up a free copy, which is put in by itself.
  expect(page.listCardStar.array.map(({ count, curCount }) => [curCount, count])).toEqual([[1, 1]]);
  // Counted just before the fifth climb, so that the same number can be expected again after the
  // reset.
  const free = copies();
  climb(game, page);
  expect([card.showSkills[1].dwLevel, free - copies(), before - held()]).toEqual([4, 1, 112]);
  expect(card.Cp).toBeGreaterThan(power);
  expect(game.player.powerOf(ID)).toBeCloseTo(card.Cp, 0);
  expect(card.disOper(false, 11)).toBe(11);

  const jade = game.player.count(701002);
  game.tap(page.btnRebron);
  const question = game.shown(BreakCardSkillReborn.getMe());
  expect(question.listItems.array).toMatchObject([
    { dwBaseId: STONE, dwCount: 112 },
    { dwBaseId: 511001, dwCount: 1 },
  ]);
  game.tap(question.btnDone);
  game.wait(100);
  expect(copies()).toBe(free);
  // Stones and power are back where they began; the 70 jade are the fee for resetting and stay
  // spent.
  expect([held(), jade - game.player.count(701002), card.Cp, card.Data.breakskills]).toEqual([before, 70, power, []]);
});

test('a hero without the stars waits; one that is used up gives its floors back', (game) => {
  const { card, page } = open(game, 100110);
  // The floors are written straight into the hero without paying, so the 44 stones expected below
  // come from the table's refund for floor 3.
  game.player.updateHero({ cardonlyid: ID, breakskills: [{ itemid: ART, itemcount: 3 }] });
  game.wait(100);
  expect([page.btnBreakCard.disabled, page.btnBreakCard.label]).toEqual([true, '星级不足']);
  game.tap(page.imgBreak);
  expect(game.shown(SkillLevelsTip.getMe()).vBox.children).toHaveLength(3);
  expect(CardTool.getReturns(card)).toEqual([{ dwBaseId: STONE, dwCount: 44 }]);
  const before = game.player.count(STONE);
  game.player.removeHeroes([ID]);
  game.wait(100);
  expect([game.player.count(STONE) - before, SysRef.breakCardSkill.isOpen]).toEqual([44, false]);
});

test('floors of skills that a hero leaves behind when it becomes another one come back', (game) => {
  const { card, page } = open(game);
  const before = game.player.count(STONE);
  climb(game, page);
  climb(game, page);
  expect(game.player.count(STONE)).toBeLessThan(before);
  game.player.updateHero({ cardonlyid: ID, cardid: 500211 });
  game.wait(100);
  expect([game.player.count(STONE), card.Data.breakskills]).toEqual([before, []]);
});
