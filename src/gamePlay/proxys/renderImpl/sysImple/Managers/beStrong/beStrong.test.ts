/*
 * Plays the advice window inside a running game: the score follows the hero's growth, areas that
 * lag stand first, and a closed area answers with a message instead of leading away. Tests that
 * need a hero take the one with the greatest Cp, sorted on a copy of the cards.
 */
import { CardPanel, CardTool, GameAction, MyLogicData, SysRef, WealthType } from '#game';
import { expect, test } from '#test';

test('a hero that grows comes closer to what the day asks for; each area leads on', (game) => {
  const { beStrong, cardMain } = SysRef;
  const panel = game.open(beStrong);
  const [card] = [...CardTool.getCards()].sort((a, b) => b.Cp - a.Cp);
  const before = beStrong.getScoreByType(card.OnlyID, 0);
  // Ten more levels are expected to add 100 to the total, so this relies on a level being worth
  // 10.
  game.player.updateHero({ cardonlyid: card.OnlyID, lev: card.Level + 10 });
  game.wait(100);
  expect(beStrong.getScoreByType(card.OnlyID, 0) - before).toBe(100);
  game.tap(panel.listArea.cells[0], 'btnGo');
  expect([game.shown(cardMain) !== null, cardMain.currID, beStrong.isOpen]).toEqual([true, card.OnlyID, false]);
});

test('what a hero lacks stands before what it has', (game) => {
  const [{ OnlyID: cardonlyid }] = [...CardTool.getCards()].sort((a, b) => b.Cp - a.Cp);
  // Level 300 puts 等级 ahead of what the day asks for, so it has to sink below 宝石.
  game.player.updateHero({ cardonlyid, lev: 300 });
  game.wait(100);
  const areas = game.open(SysRef.beStrong).listArea.array.map(({ tpl }) => tpl.typeName);
  expect(areas.indexOf('等级')).toBeGreaterThan(areas.indexOf('宝石'));
});

test('what is still closed says when it opens, and the advice stays', (game) => {
  const { beStrong } = SysRef;
  // The change is counted from the present level to agree with the final value: from level 50 it
  // would be -40.
  game.receive('2.2', { type: WealthType.LEVEL, finalValue: 10, changed: 10 - MyLogicData.getLevel() });
  const panel = game.open(beStrong);
  const areas = panel.listArea.array.map(({ tpl }) => tpl.typeName);
  expect(areas.indexOf('宝石')).toBeGreaterThan(areas.indexOf('装备'));
  panel.listArea.scrollTo(areas.length - 1);
  const gems = panel.listArea.cells.find((cell) => cell.dataSource.tpl.typeName === '宝石')!;
  game.tap(gems, 'btnGo');
  expect([beStrong.isOpen, CardPanel.getMe().isOpen, game.messages()]).toEqual([true, false, ['达到38级后开放']]);
  GameAction.doAction(1039 /* 宝石镶嵌 */);
  expect([CardPanel.getMe().isOpen, game.messages()]).toEqual([false, ['达到38级后开放']]);
});

test('advice about relics and techniques leads to their own pages', (game) => {
  GameAction.doAction(1033 /* 法器 */);
  game.shown(SysRef.relicManager);
  GameAction.doAction(1141 /* 功法 */);
  game.shown(SysRef.zhuJueGongFa);
});
