/*
 * Checks the rules of the board without any view: lines, bombs, pairs of bombs, ice, falling,
 * drawing new tiles and finding a move. Small boards are written as rows of digits, and what a
 * rule takes is compared by cell index, which runs row by row, so that 10 lies right below 1. A
 * clearing test goes through `checkLine`, `takeLines` and `clearTiles` in this order, on one
 * `MirrorClears` that sums up the points.
 */
import { expect, test, vi } from 'vitest';
import { MirrorBoard, SIDE } from './MirrorBoard';
import { MirrorClears } from './MirrorClears';
import { comboOf } from './pairCombos';
import type { Tile } from './TileType';
import { TileType } from './TileType';

const { COLUMN, MAGIC, ROW, SQUARE } = TileType;
const points = {
  pt3: 60,
  pt4: 120,
  pt5: 200,
  ptCombo: 100,
  ptIce: 30,
  ptAll: 20,
  ptBomb: 25,
  ptSameType: 20,
  ptSeries: 30,
};

/** Rows of a small board in the upper left corner: types 0 to 3, or a dot for a hole. */
function boardOf(rows: readonly string[], grid = 1): MirrorBoard {
  // Whatever the rows leave out becomes a hole. The text of a board counts types from 1, so the
  // sign 2 with a grid of 3 is written as 0_3_3.
  const cells = Array.from({ length: SIDE * SIDE }, (_, i) => {
    const sign = rows[Math.floor(i / SIDE)]?.[i % SIDE] ?? '.';
    return sign === '.' ? '0_0_0' : `0_${grid}_${Number(sign) + 1}`;
  });
  return new MirrorBoard(cells.join('|'));
}
const clearsOf = (board: MirrorBoard) => new MirrorClears(board, points, { blast: vi.fn(), triggered: vi.fn() });
/**
 * Sorted as numbers: the default order compares texts and would put 10 before 2.
 */
const places = (tiles: readonly Tile[]) => tiles.map(({ index }) => index).sort((a, b) => a - b);
/** Ordinary tiles without a line. */
const full = Array.from({ length: SIDE }, (_, y) => Array.from({ length: SIDE }, (_, x) => (x + 2 * y) % 4).join(''));

// Type 1 fills cells 0 to 2 and 1, 10, 19. From cell 1 both lines are seen; from 19 only the
// column is, as the search doesn't turn at the crossing.
test('a crossing takes both lines, the end of an arm only its own', () => {
  const board = boardOf(['111', '212', '212']);
  expect(places(clearsOf(board).checkLine(board.tiles[1]))).toEqual([0, 1, 2, 10, 19]);
  expect(places(clearsOf(board).checkLine(board.tiles[19]))).toEqual([1, 10, 19]);
});

// Each row gives the board, the falls before, the points and what is left on cell 0, where the
// check starts. After two falls 60 points become 72, a fifth more.
test.each([
  ['three in a row', ['1112'], 0, 60, 0],
  ['three after two falls', ['1112'], 2, 72, 0],
  ['four in a row leave a row bomb', ['11112'], 0, 120, ROW],
  ['four in a column leave a column bomb', ['1', '1', '1', '1'], 0, 120, COLUMN],
  ['five in a row leave a magic tile', ['11111'], 0, 200, MAGIC],
  ['a crossing leaves a square bomb', ['111', '1', '1'], 0, 200, SQUARE],
])('%s', (_, rows, step, point, left) => {
  const board = boardOf(rows);
  const clears = clearsOf(board);
  clears.step = step;
  clears.checkLine(board.tiles[0]);
  clears.clearTiles(clears.takeLines());
  expect([clears.point, board.tiles[0].effType]).toEqual([point, left]);
});

// The line on cells 0 to 2 sets off the row bomb on 1, which reaches the column bomb on 8.
test('a row bomb in a line takes its row, and what it hits goes off, too', () => {
  const board = boardOf(full);
  for (const index of [0, 1, 2]) board.tiles[index].type = 1;
  board.tiles[1].effType = ROW;
  board.tiles[8].effType = COLUMN;
  const clears = clearsOf(board);
  clears.checkLine(board.tiles[0]);
  // The row is counted as soon as the line is found: nine cells at 20 and 60 for the line make
  // 240.
  expect(clears.point).toBe(9 * 20 + 60);
  const { gone } = clears.clearTiles(clears.takeLines());
  // Cell 8 belongs to both the row and the column, so 9 + 8 tiles go, and the 8 new ones add 160.
  expect([gone.length, clears.point]).toEqual([17, 240 + 8 * 20]);
});

// The last three numbers are the two cells and how many different cells go. Next to the edge rows
// 0 and 1 are left, 18 cells; two squares of 5 by 5, one column apart, cover 30.
test.each([
  ['row and square in the top row', ROW, SQUARE, 0, 1, 18],
  ['columns side by side', COLUMN, COLUMN, 0, 1, 18],
  ['columns above each other', COLUMN, COLUMN, 0, 9, 9],
  ['row and column', COLUMN, ROW, 40, 41, 17],
  ['squares in the middle', SQUARE, SQUARE, 40, 41, 30],
  ['magic tiles', MAGIC, MAGIC, 40, 41, 81],
])('%s go off together', (_, one, other, a, b, cells) => {
  const board = boardOf(full);
  board.tiles[a].effType = one;
  board.tiles[b].effType = other;
  // The set is needed because a combo may list a cell twice, such as the one where row and column
  // cross.
  expect(new Set(comboOf(board, board.tiles[a], board.tiles[b])?.cells).size).toBe(cells);
});

// A grid of 3 is two layers of ice. The rounds meet 3, 2 and 1, so goals 6 and 5 get three cells
// each, while goal 2 counts all nine tiles of type 1.
test('ice breaks layer by layer and counts as thick as it was', () => {
  const board = boardOf(['111'], 3);
  const clears = clearsOf(board);
  for (let i = 0; i < 3; i++) {
    // Nothing falls in this test, so the tiles are put back by hand before each round.
    for (const tile of board.tiles.slice(0, 3)) tile.type = 1;
    clears.clearTiles(board.tiles.slice(0, 3));
  }
  expect([board.tiles[0].grid, clears.getGoalValue(6), clears.getGoalValue(5), clears.getGoalValue(2)]).toEqual([
    1, 3, 3, 9,
  ]);
});

// The hole at 18 parts the column. The 0 sinks from 0 to 9 and the 2 from 27 to 36, and each part
// is filled up at its own top with a 3.
test('tiles fall within their part of a column', () => {
  const board = boardOf(['0', '1', '.', '2', '3']);
  board.tiles[9].type = board.tiles[36].type = -1;
  // One call isn't enough to settle the board; an empty result says that nothing moved any more.
  while (board.fall(() => 3).length);
  expect([0, 9, 27, 36].map((index) => board.tiles[index].type)).toEqual([3, 0, 3, 2]);
});

// The expected weights are 200 divided by each count, rounded: 30 tiles give 7, a single one 200.
// Once type 2 is gone from the board, it must be drawn.
test('the rarer a type is, the likelier it comes', () => {
  const board = boardOf(full);
  expect(board.weights([30, 20, 20, 1], 10)).toEqual([7, 10, 10, 200]);
  for (const tile of board.getTilesByType(2)) tile.type = 1;
  expect(board.drawType(board.tiles[0], { weight: 10, diff2: 90, diff3: 80 })).toBe(2);
});

// Moving the 1 from cell 3 to 2 completes the row. The second board has only two tiles of each
// type, so no swap can help.
test('finds a move, or none', () => {
  const move = boardOf(['1121', '2323']).findMove();
  expect([move?.from.index, move?.to.index]).toEqual([3, 2]);
  expect(boardOf(['0123', '2301']).findMove()).toBeNull();
});
