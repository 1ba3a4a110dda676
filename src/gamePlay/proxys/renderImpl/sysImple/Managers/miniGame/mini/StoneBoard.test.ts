/*
 * Solves each court with the fewest pushes to check the levels, and tries single pushes that must
 * fail. The search goes in rounds, one for each number of pushes.
 */
import { expect, test } from 'vitest';
import { levels } from './MiniGameCnf';
import { Direct, isExit, StoneBoard } from './StoneBoard';

/**
 * A step changes its board, so each direction is tried on a copy. Cells are single digits: [2, 1,
 * 0] becomes "210" again.
 */
const copyOf = (board: StoneBoard): StoneBoard =>
  new StoneBoard({ map: board.mapData.map((row) => row.join('')), start: [board.role.i, board.role.j] });

/** Pushes that the way out takes at least; Infinity without one. */
function pushesOf(start: StoneBoard): number {
  const seen = new Set<string>();
  let boards = [start];
  for (let pushes = 0; boards.length; pushes++) {
    const pushed: StoneBoard[] = [];
    for (const board of boards) {
      const key = `${board.mapData.join()}${board.role.i},${board.role.j}`;
      if (seen.has(key)) continue;
      seen.add(key);
      if (isExit(board.role)) return pushes;
      for (const direct of Object.values(Direct)) {
        const next = copyOf(board);
        const moved = next.step(direct);
        // A plain walk costs nothing: its board joins the list that is being looped over and is
        // visited in this round. A push waits for the next, so the first gate reached is the
        // cheapest.
        if (moved) (moved.pushed ? pushed : boards).push(next);
      }
    }
    boards = pushed;
  }
  return Number.POSITIVE_INFINITY;
}

test('each court has a way out, which takes one push more than that of the one before', () => {
  expect(levels.map((level) => pushesOf(new StoneBoard(level)))).toEqual(levels.map((_, i) => i + 1));
});

test.each([
  ['an edge', ['10000', '00000'], [1, 0], Direct.UP],
  ['another stone', ['01100', '00000'], [0, 0], Direct.RIGHT],
  ['one that stands fast', ['01300', '00000'], [0, 0], Direct.RIGHT],
  ['the gate', ['00100', '00000'], [1, 2], Direct.UP],
] as const)('a stone can’t be pushed against %s', (_, map, start, direct) => {
  expect(new StoneBoard({ map, start }).step(direct)).toBe(null);
});
