import { SysRef } from '#game';
import { expect, test } from '#test';

test('doors to the modes among players lead to those that are open', (game) => {
  const { listRifts } = game.open(SysRef.csManager);
  expect(listRifts.array.slice(0, 3).map(({ listRank }) => listRank)).toEqual([1, 2, 3]);
  game.tap(listRifts.cells[0]);
  game.shown(SysRef.arenaManager);
});
