/** What a special tile does when it goes. The bits of two tell what they do together. */
export const TileType = {
  NONE: 0,
  COLUMN: 1,
  ROW: 2,
  SQUARE: 4,
  MAGIC: 8,
  getEffName: (kind: number): string => names[kind] ?? '',
} as const;

const names: Readonly<Record<number, string>> = { 1: '竖光', 2: '横光', 4: '圆光', 8: '心镜' };

/** What a magic tile counts as: it belongs to no line. */
export const MAGIC_TYPE = 5;
export const EMPTY = -1;
/** The four elements. */
export const TYPES = [0, 1, 2, 3] as const;

/** A cell of the board, and the tile on it. */
export interface Tile {
  readonly index: number;
  /** 0 is a hole, 1 a plain cell; above that there are layers of ice, one less. */
  grid: number;
  /** One of `TYPES`, `MAGIC_TYPE` or `EMPTY`. */
  type: number;
  effType: number;
}

/** The type that lines and neighbours go by. */
export function typeOf({ effType, grid, type }: Tile): number {
  if (effType === TileType.MAGIC) return MAGIC_TYPE;
  return grid === 0 ? EMPTY : type;
}
