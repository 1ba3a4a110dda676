import { randomBelow } from '#src/game/orv/render/sysTools/utils/oneOf';
import type { Tile } from './TileType';
import { EMPTY, MAGIC_TYPE, TileType, TYPES, typeOf } from './TileType';

export const SIDE = 9;
const CELLS = SIDE * SIDE;
const RIGHT = 1;
const LEFT = -1;
const DOWN = SIDE;
const UP = -SIDE;
const DIRECTIONS = [RIGHT, LEFT, DOWN, UP];
const PRESET_MAGIC = 4;
/** Of the three numbers of a cell, the first means nothing here. */
const GRID = 1;
const PRESET = 2;

export const columnOf = (index: number): number => index % SIDE;
export const rowOf = (index: number): number => Math.floor(index / SIDE);

/** How a refill shuns tiles beside it, in percent: of the next ones, and of those behind them. */
interface Refill {
  readonly weight: number;
  readonly diff2: number;
  readonly diff3: number;
}

/** Runs of the same type through a cell, without the cell itself. */
interface Runs {
  readonly vertical: readonly Tile[];
  readonly horizontal: readonly Tile[];
}

/** 9 x 9 cells with their tiles: who lies beside whom, what falls, and which moves there are. */
export class MirrorBoard {
  readonly tiles: readonly Tile[];
  /** Cells that aren't holes. */
  readonly validCount: number;

  /** A map has 81 cells: "0_grid_preset|…". */
  constructor(map: string) {
    const cells = map.split('|').map((cell) => cell.split('_').map(Number));
    this.tiles = Array.from({ length: CELLS }, (_, index) => {
      const { [GRID]: grid = 0, [PRESET]: preset = 0 } = cells[index] ?? [];
      const type = preset ? preset - 1 : randomBelow(TYPES.length);
      const isMagic = type === PRESET_MAGIC;
      return { index, grid, type: isMagic ? MAGIC_TYPE : type, effType: isMagic ? TileType.MAGIC : TileType.NONE };
    });
    this.validCount = this.tiles.filter(({ grid }) => grid).length;
  }

  // --- Who lies where
  /** The next cell that way; null at the edge and for holes. */
  next(index: number, step: number): Tile | null {
    const isLevel = step === LEFT || step === RIGHT;
    if (isLevel && rowOf(index + step) !== rowOf(index)) return null;
    const tile = this.tiles[index + step];
    return tile?.grid ? tile : null;
  }

  areNeighbours(a: number, b: number): boolean {
    return !!this.tiles[a]?.grid && DIRECTIONS.some((step) => this.next(a, step)?.index === b);
  }

  getLine(index: number): Tile[] {
    return this._valid((at) => columnOf(at) === columnOf(index));
  }
  getRow(index: number): Tile[] {
    return this._valid((at) => rowOf(at) === rowOf(index));
  }
  /** What lies around it, without the cell itself. */
  getSqua(index: number, num = 1): Tile[] {
    const isNear = (at: number): boolean =>
      Math.abs(columnOf(at) - columnOf(index)) <= num && Math.abs(rowOf(at) - rowOf(index)) <= num;
    return this._valid((at) => at !== index && isNear(at));
  }
  getTilesByType(type: number): Tile[] {
    return this._valid((at) => typeOf(this.tiles[at]) === type);
  }
  /** The ordinary ones. */
  getAllTiles(): Tile[] {
    return this._valid((at) => this.tiles[at].effType === TileType.NONE && this.tiles[at].type !== EMPTY);
  }

  /** What a special tile covers. A magic one that nobody has swapped takes the commonest type. */
  getEffCells({ effType, index }: Tile): Tile[] {
    if (effType === TileType.COLUMN) return this.getLine(index);
    if (effType === TileType.ROW) return this.getRow(index);
    if (effType === TileType.SQUARE) return this.getSqua(index);
    if (effType !== TileType.MAGIC) return [];
    return TYPES.map((type) => this.getTilesByType(type)).reduce((most, all) =>
      all.length > most.length ? all : most,
    );
  }

  private _valid(isMeant: (index: number) => boolean): Tile[] {
    return this.tiles.filter(({ grid, index }) => grid && isMeant(index));
  }

  // --- Lines and moves
  runsThrough(tile: Tile): Runs {
    const type = typeOf(tile);
    if (type === MAGIC_TYPE || type === EMPTY) return { vertical: [], horizontal: [] };
    const both = (steps: readonly number[]) => steps.flatMap((step) => this._run(tile.index, step, type));
    return { vertical: both([UP, DOWN]), horizontal: both([LEFT, RIGHT]) };
  }

  private _run(from: number, step: number, type: number): Tile[] {
    const run: Tile[] = [];
    for (let tile = this.next(from, step); tile && typeOf(tile) === type; tile = this.next(tile.index, step))
      run.push(tile);
    return run;
  }

  /** The first move of one tile that makes a line of three. */
  findMove(): { readonly from: Tile; readonly to: Tile } | null {
    for (const from of this.tiles) {
      const type = typeOf(from);
      if (!TYPES.some((each) => each === type)) continue;
      for (const step of DIRECTIONS) {
        const to = this.next(from.index, step);
        if (to && this._makesLine(to.index, type, -step)) return { from, to };
      }
    }
    return null;
  }

  /** `back` leads to where the tile comes from. */
  private _makesLine(index: number, type: number, back: number): boolean {
    const count = (steps: readonly number[]): number =>
      steps.reduce((sum, step) => sum + (step === back ? 0 : this._run(index, step, type).length), 0);
    return count([UP, DOWN]) >= 2 || count([LEFT, RIGHT]) >= 2;
  }

  // --- Falling
  /** Every tile above a gap comes down by one cell, and new ones come in at the top. Answers with the cells they reach. */
  fall(draw: (tile: Tile) => number): Tile[] {
    const reached: Tile[] = [];
    for (const tile of this.tiles.toReversed()) {
      if (!tile.grid || tile.type !== EMPTY) continue;
      const above = this.next(tile.index, UP);
      if (above?.type === EMPTY) continue;
      tile.effType = above?.effType ?? TileType.NONE;
      tile.type = above ? above.type : draw(tile);
      if (above) Object.assign(above, { type: EMPTY, effType: TileType.NONE });
      reached.push(tile);
    }
    return reached;
  }

  /** A type for a cell that is filled again: the rarer on the board, the likelier. */
  drawType(tile: Tile, refill: Refill): number {
    const counts = TYPES.map((type) => this.getTilesByType(type).length);
    const missing = counts.indexOf(0);
    if (missing >= 0) return missing;
    const weights = this.weights(counts, refill.weight).map((weight, type) =>
      Math.ceil(weight * this._shunned(tile.index, type, refill)),
    );
    const sums = weights.map((_, type) => weights.slice(0, type + 1).reduce((sum, weight) => sum + weight, 0));
    const drawn = randomBelow(sums[sums.length - 1]);
    return sums.findIndex((sum) => drawn < sum);
  }

  weights(counts: readonly number[], base: number): number[] {
    return counts.map((count) => Math.ceil((base * Math.round(this.validCount / TYPES.length)) / count));
  }

  /** Lower where such tiles lie beside it or below, lower still where two of them do. */
  private _shunned(index: number, type: number, { diff2, diff3 }: Refill): number {
    const runs = [LEFT, DOWN, RIGHT].map((step) => this._run(index, step, type).length);
    return runs.reduce((share, run) => share * (run > 0 ? diff2 / 100 : 1) * (run > 1 ? diff3 / 100 : 1), 1);
  }
}
