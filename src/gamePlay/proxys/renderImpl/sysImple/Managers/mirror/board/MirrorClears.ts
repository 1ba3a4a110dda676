import { goalOfIce, goalOfTile } from './goals';
import type { MirrorBoard } from './MirrorBoard';
import type { Tile } from './TileType';
import { EMPTY, MAGIC_TYPE, TileType, TYPES } from './TileType';

export const Condi = { LINE: 0, ROW: 1, COLUMN: 2, SQUARE: 3, SAME: 4 } as const;
type Condi = (typeof Condi)[keyof typeof Condi];

const scoredAs: Readonly<Record<number, Condi>> = { 1: Condi.COLUMN, 2: Condi.ROW, 4: Condi.SQUARE };
const LONGEST = 5;
/** Runs of so many beside a cell make a line with it. */
const ENOUGH = 2;

/** What a stage pays for. */
type Points = Readonly<
  Record<'pt3' | 'pt4' | 'pt5' | 'ptCombo' | 'ptIce' | 'ptAll' | 'ptBomb' | 'ptSameType' | 'ptSeries', number>
>;

/** Whoever shows the board hears what special tiles do. */
interface Watcher {
  blast(tile: Tile): void;
  triggered(tile: Tile): void;
}

/** What a line leaves behind. */
interface Born {
  readonly tile: Tile;
  readonly type: number;
  readonly kind: number;
}

/** Lines, detonations and their points. Nothing moves here: cleared cells are empty at once. */
export class MirrorClears {
  point = 0;
  /** How often tiles have fallen since the move. */
  step = 0;
  private readonly _normalClear = new Set<Tile>();
  private readonly _finalClear: Tile[] = [];
  private readonly _born: Born[] = [];
  /** How many tiles went so far, by type. */
  private readonly _breakGrids = new Map<number, number>();
  /** How much ice broke so far, by its thickness. */
  private readonly _breakIce = new Map<number, number>();

  constructor(
    public board: MirrorBoard,
    private readonly _points: Points,
    private readonly _watcher: Watcher,
  ) {}

  getGoalValue(goalType: number): number {
    return this._breakGrids.get(goalType) ?? this._breakIce.get(goalType) ?? 0;
  }

  // --- Lines
  /** The lines through a tile are going to be cleared; specials in them detonate now. */
  checkLine(tile: Tile): Tile[] {
    const { horizontal, vertical } = this.board.runsThrough(tile);
    const runs = [vertical, horizontal].filter(({ length }) => length >= ENOUGH);
    if (!runs.length) return [];
    const line = [...runs.flat(), tile];
    const kind = leftBy(vertical.length, horizontal.length);
    for (const each of line) this._normalClear.add(each);
    for (const each of line) if (each.effType) this._detonate(each);
    this.calPt(line);
    if (kind) this._born.push({ tile, kind, type: kind === TileType.MAGIC ? MAGIC_TYPE : tile.type });
    return line;
  }

  /** All lines of the board, crossings first: they take both of theirs. */
  checkAll(): boolean {
    const lengthAt = (tile: Tile): number => {
      const { horizontal, vertical } = this.board.runsThrough(tile);
      return [horizontal, vertical].reduce((sum, { length }) => sum + (length >= ENOUGH ? length : 0), 0);
    };
    const lines = this.board.tiles.map((tile) => ({ tile, length: lengthAt(tile) })).filter(({ length }) => length);
    for (const { tile } of lines.sort((a, b) => b.length - a.length))
      if (!this._normalClear.has(tile)) this.checkLine(tile);
    return this.hasLines;
  }

  get hasLines(): boolean {
    return this._normalClear.size > 0;
  }

  private _detonate(tile: Tile): void {
    const { effType: kind } = tile;
    const covered = this.board.getEffCells(tile);
    this._watcher.triggered(tile);
    this._watcher.blast(tile);
    this.calPt(covered, scoredAs[kind]);
    tile.effType = TileType.NONE;
    this._finalClear.push(...covered);
  }

  /** Everything that the lines have taken, and what their specials cover. */
  takeLines(): Tile[] {
    const cells = [...new Set([...this._normalClear, ...this._finalClear])];
    this._normalClear.clear();
    this._finalClear.length = 0;
    return cells;
  }

  // --- Detonations
  /** Specials among the cells detonate, and those that they reach: the list grows. */
  checkHasEff(cells: Tile[]): void {
    const known = new Set(cells);
    const added: Tile[] = [];
    // It grows while it is walked through.
    for (const tile of cells) {
      const condi = scoredAs[tile.effType];
      if (condi === undefined) continue;
      this._watcher.blast(tile);
      for (const each of this.board.getEffCells(tile)) {
        if (known.has(each)) continue;
        known.add(each);
        cells.push(each);
        added.push(each);
      }
      this.calPt(added, condi);
      tile.effType = TileType.NONE;
    }
  }

  /** Empties the cells, and those that specials among them reach. Answers with all of them, and the specials left behind. */
  clearTiles(cells: readonly Tile[]): { readonly gone: readonly Tile[]; readonly born: readonly Tile[] } {
    const gone = [...new Set(cells)].filter(({ grid, type }) => grid && type !== EMPTY);
    this.checkHasEff(gone);
    for (const tile of gone) {
      if (TYPES.some((type) => type === tile.type)) count(this._breakGrids, goalOfTile(tile.type));
      this.breakIce(tile);
      tile.type = EMPTY;
      tile.effType = TileType.NONE;
    }
    const born = this._born.splice(0).map(({ kind, tile, type }) => Object.assign(tile, { type, effType: kind }));
    return { gone, born };
  }

  /** False when there was none. */
  breakIce(tile: Tile): boolean {
    if (tile.grid <= 1) return false;
    count(this._breakIce, goalOfIce(tile.grid));
    tile.grid--;
    this.point += this._points.ptIce;
    return true;
  }

  // --- Points
  calPt(cells: readonly Tile[], condi: Condi = Condi.LINE): void {
    const { pt3, pt4, pt5, ptAll, ptBomb, ptCombo, ptSameType } = this._points;
    const factor = 1 + (ptCombo / 1000) * this.step;
    const each = [0, ptAll, ptAll, ptBomb, ptSameType][condi];
    const line = [0, 0, 0, pt3, pt4, pt5][Math.min(cells.length, LONGEST)];
    this.point += factor * (condi === Condi.LINE ? line : new Set(cells).size * each);
  }

  /** Two specials that were swapped. */
  calCombo(cells: readonly Tile[]): number {
    const points = new Set(cells).size * this._points.ptSeries;
    this.point += points;
    return points;
  }
}

const count = (counts: Map<number, number>, what: number): void => void counts.set(what, (counts.get(what) ?? 0) + 1);

/** Five in a row leave a magic tile, a crossing leaves a square bomb, four in a row one for that row. */
function leftBy(vertical: number, horizontal: number): number {
  if (Math.max(vertical, horizontal) >= 4) return TileType.MAGIC;
  if (vertical >= ENOUGH && horizontal >= ENOUGH) return TileType.SQUARE;
  if (vertical === 3) return TileType.COLUMN;
  return horizontal === 3 ? TileType.ROW : TileType.NONE;
}
