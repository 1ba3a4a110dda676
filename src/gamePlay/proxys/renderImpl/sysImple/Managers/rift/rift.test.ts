import { SysRef } from '#game';
import { expect, test } from '#test';

const GARDEN = 74;

test('a door leads into its realm and is there again afterwards', (game) => {
  const { peach, riftManager } = SysRef;
  const { listRifts } = game.open(riftManager);
  const door = listRifts.array.findIndex(({ funID }) => funID === GARDEN);
  game.tap(listRifts.getCell(door)!);
  expect([peach.isOpen, riftManager.isOpen]).toEqual([true, true]);
  peach.closeMe();
  game.tap(listRifts.getCell(door)!);
  expect(peach.isOpen).toBe(true);
});
