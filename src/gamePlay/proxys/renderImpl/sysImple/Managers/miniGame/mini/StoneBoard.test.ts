import { expect, test } from 'vitest';
import { levels } from './MiniGameCnf';
import { Direct, isExit, StoneBoard } from './StoneBoard';

const copyOf = (board: StoneBoard): StoneBoard =>
  new StoneBoard({ map: board.mapData.map((row) => row.join('')), start: [board.role.i, board.role.j] });

/** Whether any way leads out. */
function hasWay(start: StoneBoard): boolean {
  const seen = new Set<string>();
  const waiting = [start];
  for (const board of waiting) {
    if (isExit(board.role)) return true;
    for (const direct of Object.values(Direct)) {
      const next = copyOf(board);
      const key = next.step(direct) && `${next.mapData.join()}${next.role.i},${next.role.j}`;
      if (!key || seen.has(key)) continue;
      seen.add(key);
      waiting.push(next);
    }
  }
  return false;
}

test('each court has a way out', () => {
  expect(levels.findIndex((level) => !hasWay(new StoneBoard(level)))).toBe(-1);
});

test.each([
  ['an edge', ['10000', '00000'], [1, 0], Direct.UP],
  ['another stone', ['01100', '00000'], [0, 0], Direct.RIGHT],
  ['one that stands fast', ['01300', '00000'], [0, 0], Direct.RIGHT],
  ['the gate', ['00100', '00000'], [1, 2], Direct.UP],
] as const)('a stone can’t be pushed against %s', (_, map, start, direct) => {
  expect(new StoneBoard({ map, start }).step(direct)).toBe(null);
});
