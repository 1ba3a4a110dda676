/** Where somebody stands, in cells. */
export interface MapPlace {
  readonly map: number;
  readonly x: number;
  readonly y: number;
}

type Cell = Pick<MapPlace, 'x' | 'y'>;

/** In steps: a slanting one counts as one. */
export const distance = (a: Cell, b: Cell): number => Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y));
