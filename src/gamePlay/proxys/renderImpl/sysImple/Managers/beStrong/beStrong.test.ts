import { CardTool, SysRef } from '#game';
import { expect, test } from '#test';

test('a hero that grows comes closer to what the day asks for; each area leads on', (game) => {
  const { beStrong, cardMain } = SysRef;
  const panel = game.open(beStrong);
  const [card] = [...CardTool.getCards()].sort((a, b) => b.Cp - a.Cp);
  const before = beStrong.getScoreByType(card.OnlyID, 0);
  game.player.updateHero({ cardonlyid: card.OnlyID, lev: card.Level + 10 });
  game.wait(100);
  expect(beStrong.getScoreByType(card.OnlyID, 0) - before).toBe(100);
  game.tap(panel.listArea.cells[0], 'btnGo');
  expect([game.shown(cardMain) !== null, cardMain.currID, beStrong.isOpen]).toEqual([true, card.OnlyID, false]);
});
