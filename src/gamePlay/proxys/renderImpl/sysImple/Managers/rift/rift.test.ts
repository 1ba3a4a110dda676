import type { View } from '#engine';
import { ItemGetPanel, SysRef } from '#game';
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

test('doors that stay open behind the tower count a sweep as soon as the player comes back', (game) => {
  const { practiceTower, raceMainPanel, riftManager } = SysRef;
  const rifts = game.open(riftManager).listRifts;
  const towers = () => raceMainPanel.uiLoader!.view!.listTower;
  const door = () => rifts.getCell(rifts.array.findIndex(({ funID }) => funID === TOWER))!;
  for (const [hub, cell] of [
    [riftManager, door],
    [raceMainPanel, () => towers().getCell(0)!],
  ] as const) {
    game.open<View>(hub);
    game.open(practiceTower);
    const { left } = practiceTower.sweeps;
    practiceTower.sweep(practiceTower.floorAt(practiceTower.topfloor)!);
    game.shown(ItemGetPanel.getMe());
    game.closeRewards();
    practiceTower.closeMe();
    const { text } = cell().nodes.labToday;
    // The prizes for its floors still wait.
    expect([practiceTower.sweeps.left, text]).toEqual([left - 1, left > 1 ? `今日余 ${left - 1}` : '有礼可领']);
    hub.closeMe();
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
