import { SysRef } from '#game';
import { expect, test } from '#test';
import { MGameTools } from './MGameTools';
import { MGLevelSelectPanel } from './MGLevelSelectPanel';
import { MGLevelTpl } from './MGLevelTpl';

test('each door of the stage leads to its game', (game) => {
  const { listGames } = game.open(SysRef.mgCenterView);
  const names = listGames.array.map(({ name }) => name);
  expect(names).toHaveLength(new Set(names).size);
  // Each says what the next victory there brings.
  expect(listGames.array.filter(({ gifts }) => gifts.length === 0)).toEqual([]);
  for (const index of names.keys()) {
    const { panel } = game.open(SysRef.mgCenterView).listGames.array[index];
    game.tap(listGames.getCell(index)!);
    game.shown(panel);
    panel.closeMe();
  }
});

test('a level without a game behind it says so', (game) => {
  MGameTools.openGameByGameId(2);
  game.tap(game.shown(MGLevelSelectPanel.getMe()).list.getCell(2)!, 'btnBox');
  expect(game.messages()).toEqual(['开发者还在努力开发中']);
  expect([1, 5, 9].map((level) => MGLevelTpl.getNextLevelIdByGameIdAndLevelId(2, level))).toEqual([2, 5, -1]);
});

test('what only touches doesn’t overlap, and entries without a weight aren’t drawn', (_game) => {
  const square = { x: 0, y: 0, width: 10, height: 10 };
  const ball = { x: 15, y: 5, radius: 5 };
  const overlaps = [
    MGameTools.checkAABB(square, { ...square, x: 10 }),
    MGameTools.checkCandR(square, ball),
    MGameTools.checkCircle(ball, { ...ball, x: 25 }),
    MGameTools.checkCircle(ball, { ...ball, x: 24 }),
  ];
  expect(overlaps).toEqual([false, false, false, true]);
  expect(['', '5_0', '7', '6_1_2|8_3'].map(MGameTools.getRandomIdByWeight)).toEqual([0, 0, 0, 8]);
});
