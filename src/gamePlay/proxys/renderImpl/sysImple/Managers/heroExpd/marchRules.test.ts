/*
 * Checks where the rules place the player and which steps they allow, on two ways that differ only
 * in whether the foe on level 2 is beaten.
 */
import { expect, test } from '#test';
import { HExpdStageType } from './HExpdStageType';
import type { Levels } from './marchRules';
import { canMove, positionIn } from './marchRules';

const { ABANDONED, MOB, SHOP, START } = HExpdStageType;
const stages = (...entries: [type: number, state: number][]) => ({
  info: entries.map(([nType, nState]) => ({ nType, nState })),
});

test('the way goes up one level at a time, and whoever bars it must be beaten first', () => {
  const above = stages([MOB, 0], [SHOP, 0]);
  const barred: Levels = [stages([START, 2]), stages([ABANDONED, 0], [MOB, 1]), above, above];
  const free: Levels = [stages([START, 2]), stages([ABANDONED, 0], [MOB, 2]), above, above];
  expect([positionIn(barred), positionIn(free.slice(0, 1))]).toEqual([
    { lev: 2, pos: 1 },
    { lev: 1, pos: 0 },
  ]);
  const ways = (levels: Levels) =>
    [
      [2, 1],
      [2, 0],
      [3, 1],
      [4, 0],
    ].map(([lev, pos]) => canMove(levels, lev, pos));
  // In order: staying put, an abandoned place beside it, one level up, two levels up. Only the
  // third answer depends on the foe.
  expect([ways(barred), ways(free)]).toEqual([
    [true, false, false, false],
    [true, false, true, false],
  ]);
});
