import type { ThreeRealmsFortTpl } from '#game';

interface Area {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

/** Finds the forts of an area without asking all of them. */
export class MapGridManager {
  static readonly GRID_SIZE = 200;
  private readonly _cells = new Map<string, ThreeRealmsFortTpl[]>();

  constructor(forts: Iterable<ThreeRealmsFortTpl>) {
    for (const fort of forts) {
      const [x, y] = fort.fortPos;
      const key = this.getGridIndex(x, y);
      this._cells.set(key, [...(this._cells.get(key) ?? []), fort]);
    }
  }

  getGridIndex(x: number, y: number): string {
    return `${cellOf(x)}_${cellOf(y)}`;
  }

  /** Of several at one point only the first. */
  getVisiblePoints({ bottom, left, right, top }: Area): number[] {
    const found = new Map<string, number>();
    for (let column = Math.max(0, cellOf(left)); column <= Math.max(0, cellOf(right)); column++)
      for (let row = Math.max(0, cellOf(top)); row <= Math.max(0, cellOf(bottom)); row++)
        for (const { fortId, fortPos } of this._cells.get(`${column}_${row}`) ?? []) {
          const [x, y] = fortPos;
          const isIn = x >= left && x <= right && y >= top && y <= bottom;
          if (isIn && !found.has(`${fortPos}`)) found.set(`${fortPos}`, fortId);
        }
    return [...found.values()];
  }
}

const cellOf = (value: number): number => Math.floor(value / MapGridManager.GRID_SIZE);
