/*
 * Works out which cells two special tiles clear when they change places. `comboOf` combines the
 * bits of both effects, picks the case and hands the pair to a helper in the order that it
 * expects; the helpers gather rows, columns or squares from the board. The result may name a cell
 * more than once. Most cases only read the board, but a magic tile with another special one also
 * changes the tiles.
 */
import type { MirrorBoard } from './MirrorBoard';
import { columnOf, rowOf, SIDE } from './MirrorBoard';
import type { Tile } from './TileType';
import { TileType } from './TileType';

const { COLUMN, MAGIC, ROW, SQUARE } = TileType;
/** Texts of the log that developers see. */
const Log = {
  ROW_SQUARE: 67304001,
  COLUMN_SQUARE: 67304002,
  ROW_COLUMN: 67304006,
  COLUMNS: 67304003,
  ROWS: 67304004,
} as const;

interface Combo {
  /**
   * Not free of duplicates: where a row crosses a column, the cell is there twice.
   */
  readonly cells: readonly Tile[];
  /**
   * Missing for two squares and for any pair with a magic tile.
   */
  readonly log?: number;
}

/**
 * Rows beyond the edge are dropped and equal ones taken once. `getRow` wants the index of a cell,
 * hence the product.
 */
const rowsOf = (board: MirrorBoard, rows: readonly number[]): Tile[] =>
  [...new Set(rows)].filter((row) => row >= 0 && row < SIDE).flatMap((row) => board.getRow(row * SIDE));
/**
 * The number of a column is also the index of its top cell, so it can be passed as it is.
 */
const columnsOf = (board: MirrorBoard, columns: readonly number[]): Tile[] =>
  [...new Set(columns)].filter((at) => at >= 0 && at < SIDE).flatMap((column) => board.getLine(column));

/** From one above the upper to one below the lower. */
const around = (a: number, b: number): number[] => [Math.min(a, b) - 1, a, b, Math.max(a, b) + 1];

/**
 * Rows 3 and 4 give rows 2 to 5; two tiles in row 0 give only rows 0 and 1.
 */
const comboRowBomb = (board: MirrorBoard, row: Tile, bomb: Tile): Tile[] =>
  rowsOf(board, around(rowOf(row.index), rowOf(bomb.index)));
const comboColBomb = (board: MirrorBoard, column: Tile, bomb: Tile): Tile[] =>
  columnsOf(board, around(columnOf(column.index), columnOf(bomb.index)));
const comboRowCol = (board: MirrorBoard, row: Tile, column: Tile): Tile[] => [
  ...board.getRow(row.index),
  ...board.getLine(column.index),
];
const comboRow = (board: MirrorBoard, a: Tile, b: Tile): Tile[] => [
  ...[a, b],
  ...rowsOf(board, [rowOf(a.index), rowOf(b.index)]),
];
const comboCol = (board: MirrorBoard, a: Tile, b: Tile): Tile[] => [
  ...[a, b],
  ...columnsOf(board, [columnOf(a.index), columnOf(b.index)]),
];
/** Two square bombs reach two cells far. */
const comboBomb = (board: MirrorBoard, a: Tile, b: Tile): Tile[] => [
  ...board.getSqua(a.index, 2),
  ...board.getSqua(b.index, 2),
];

/** Two magic tiles take the whole board; one makes all tiles of the other's type as special as that. */
function comboAll(board: MirrorBoard, a: Tile, b: Tile): Tile[] {
  // One of the two is magic whenever this is called, so equal effects mean that both are. Holes
  // have a grid of 0 and drop out.
  if (a.effType === b.effType) return board.tiles.filter(({ grid }) => grid);
  const [magic, other] = a.effType === MAGIC ? [a, b] : [b, a];
  const same = board.getTilesByType(other.type);
  // Written to the board itself, before the cells are returned. Tiles that are special already
  // keep their own effect.
  for (const tile of same) if (tile.effType === TileType.NONE) tile.effType = other.effType;
  return [magic, ...same, ...board.getEffCells(other)];
}

/** What two special tiles clear when they are swapped; null when one of them is ordinary. */
export function comboOf(board: MirrorBoard, a: Tile, b: Tile): Combo | null {
  if (!a.effType || !b.effType) return null;
  const both = a.effType & b.effType;
  const any = a.effType | b.effType;
  // Puts the tile of the given kind first, whichever way the player swapped them.
  const first = (kind: number): [Tile, Tile] => (a.effType === kind ? [a, b] : [b, a]);
  // Has to come before the other cases: magic and row make 10, which none of them matches, and the
  // pair would end up as two columns.
  if (any & MAGIC) return { cells: comboAll(board, a, b) };
  if (both === SQUARE) return { cells: comboBomb(board, a, b) };
  if (any === (ROW | COLUMN)) return { cells: comboRowCol(board, ...first(ROW)), log: Log.ROW_COLUMN };
  if (any === (ROW | SQUARE)) return { cells: comboRowBomb(board, ...first(ROW)), log: Log.ROW_SQUARE };
  if (any === (COLUMN | SQUARE)) return { cells: comboColBomb(board, ...first(COLUMN)), log: Log.COLUMN_SQUARE };
  // Only two of the same kind are left here, either rows or columns.
  return any === ROW
    ? { cells: comboRow(board, a, b), log: Log.ROWS }
    : { cells: comboCol(board, a, b), log: Log.COLUMNS };
}
