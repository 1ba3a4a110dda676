import { SysRef } from '#game';
import { expect, test } from '#test';

const TOWER = 14;
/** A page in a window of its own. */
const BOUNTY = 37;

test('a door leads into its realm and is there again afterwards', (game) => {
  const { gemMain, practiceTower, riftManager } = SysRef;
  const { listRifts } = game.open(riftManager);
  for (const [funID, realm] of [
    [TOWER, practiceTower],
    [BOUNTY, gemMain],
  ] as const) {
    const door = listRifts.array.findIndex((row) => row.funID === funID);
    game.tap(listRifts.getCell(door)!);
    game.wait(1000);
    expect([realm.isOpen, riftManager.isOpen]).toEqual([true, true]);
    realm.closeMe();
    game.wait(500);
  }
});

test('each mode has one door, in the rifts, the field of trials or the arenas', (game) => {
  const { csManager, riftManager, trainingManager } = SysRef;
  const doors = [
    ...game.open(riftManager).listRifts.array,
    ...game.open(trainingManager).listRifts.array,
    ...game.open(csManager).listRifts.array,
  ].map(({ funID }) => funID);
  expect(new Set(doors).size).toBe(doors.length);
});
