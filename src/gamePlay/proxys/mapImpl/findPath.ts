/** Cells of a map, row by row. */
interface Grid {
  readonly cols: number;
  readonly rows: number;
  /** 1 where one can walk. */
  readonly walkable: Uint8Array;
}

const STRAIGHT = 10;
const DIAGONAL = 14;
const NONE = -1;
/** Sideways and down, straight steps first. */
const STEPS_X = [0, 1, 0, -1, 1, 1, -1, -1];
const STEPS_Y = [-1, 0, 1, 0, -1, 1, 1, -1];

/**
 * The cells from one to another, without the first. Steps never cut corners. Null when no way leads there.
 * A cell keeps the way on which it was first seen, so that a search looks at each only once.
 */
export function findPath({ cols, rows, walkable }: Grid, from: number, to: number): number[] | null {
  const toX = to % cols;
  const toY = Math.floor(to / cols);
  const parents = new Int32Array(cols * rows).fill(NONE);
  const costs = new Int32Array(cols * rows);
  const open = new OpenCells(cols * rows);
  parents[from] = from;
  for (let cell = from; cell !== to; cell = open.take()) {
    if (cell === NONE) return null;
    const x = cell % cols;
    const y = (cell - x) / cols;
    for (let step = 0; step < STEPS_X.length; step++) {
      const dx = STEPS_X[step];
      const dy = STEPS_Y[step];
      const nextX = x + dx;
      const nextY = y + dy;
      if (nextX < 0 || nextY < 0 || nextX >= cols || nextY >= rows) continue;
      const next = nextY * cols + nextX;
      if (!walkable[next] || parents[next] !== NONE) continue;
      const isDiagonal = dx !== 0 && dy !== 0;
      if (isDiagonal && !(walkable[cell + dx] && walkable[cell + dy * cols])) continue;
      parents[next] = cell;
      costs[next] = costs[cell] + (isDiagonal ? DIAGONAL : STRAIGHT);
      open.add(next, costs[next] + STRAIGHT * (Math.abs(toX - nextX) + Math.abs(toY - nextY)));
    }
  }
  const path: number[] = [];
  for (let cell = to; cell !== from; cell = parents[cell]) path.push(cell);
  return path.reverse();
}

/** Gives the cheapest cell first, of equal ones the latest. All costs are even. */
class OpenCells {
  /** The latest cell of each cost, and the one before each cell. */
  private _latest = new Int32Array(4096).fill(NONE);
  private readonly _before: Int32Array;
  private _lowest = 0;
  private _highest = 0;

  constructor(cells: number) {
    this._before = new Int32Array(cells);
  }

  add(cell: number, cost: number): void {
    const place = cost / 2;
    if (place >= this._latest.length) {
      const longer = new Int32Array(2 * place).fill(NONE, this._latest.length);
      longer.set(this._latest);
      this._latest = longer;
    }
    this._before[cell] = this._latest[place];
    this._latest[place] = cell;
    if (place < this._lowest) this._lowest = place;
    if (place > this._highest) this._highest = place;
  }

  take(): number {
    while (this._latest[this._lowest] === NONE && this._lowest < this._highest) this._lowest++;
    const cell = this._latest[this._lowest];
    if (cell !== NONE) this._latest[this._lowest] = this._before[cell];
    return cell;
  }
}
