import type { ByteBuffer } from '#engine';
import { Point } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { Cret } from '../logicImpl/materias/Cret';
import { CretType } from '../logicImpl/types/CretType';
import { findPath } from './findPath';
import { mapUnitOf } from './mapUnitOf';

const BLOCKED = 1;
const MASKED = 2;
const SAFE = 4;
const NO_CELLS = new Uint8Array();

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** An NPC's cell. */
interface MapNpc {
  readonly gridX: number;
  readonly gridY: number;
}

/** The cells of the map: where one can walk, and who stands in the way. One serves all maps, one after the other. */
export class MapConfig {
  private _id = 0;
  private _width = 0;
  private _height = 0;
  private _gw = 54;
  private _gh = 36;
  private _tw = 0;
  private _th = 0;
  private _cols = 0;
  private _rows = 0;
  /** Flags of each cell, row by row. */
  private _points = NO_CELLS;
  /** 1 where one can walk: NPCs take their cells away. */
  private _moveAttrs = NO_CELLS;
  // By cell.
  private readonly _npcInMap = new Map<number, MapNpc>();
  private readonly _maskPlayerIndices = new Set<number>();
  private readonly _collideCrets = new Map<number, Set<number>>();
  /** The cell that a creature blocks. */
  private readonly _blockedBy = new Map<number, number>();

  get id(): number {
    return this._id;
  }
  /** In pixels, as all sizes here. */
  get width(): number {
    return this._width;
  }
  get height(): number {
    return this._height;
  }
  /** Of a cell. */
  get gwidth(): number {
    return this._gw;
  }
  get gheight(): number {
    return this._gh;
  }
  /** Of the pieces that the picture is cut into. */
  get tileWidth(): number {
    return this._tw;
  }
  get tileHeight(): number {
    return this._th;
  }
  get tcols(): number {
    return this._tw && Math.ceil(this._width / this._tw);
  }
  get trows(): number {
    return this._th && Math.ceil(this._height / this._th);
  }
  get cols(): number {
    return this._cols;
  }
  get rows(): number {
    return this._rows;
  }

  /** Takes a map's settings. What can't be a map is one without cells. */
  setDatadata(data: ByteBuffer): this {
    this._clear();
    try {
      this._read(data);
    } catch (error) {
      this._clear();
      Logger.getMe().error(`地图配置错误：${error instanceof Error ? error.message : error}`, this);
    }
    data.position = 0;
    return this;
  }

  private _clear(): void {
    [this._id, this._width, this._height, this._tw, this._th, this._cols, this._rows] = [0, 0, 0, 0, 0, 0, 0];
    [this._gw, this._gh, this._points, this._moveAttrs] = [54, 36, NO_CELLS, NO_CELLS];
    this.changeMapNPCInfos([]);
  }

  private _read(data: ByteBuffer): void {
    const [id, width, height, tileWidth, tileHeight] = Array.from({ length: 5 }, () => data.readUint16());
    const cellWidth = data.readInt8();
    const cellHeight = data.readInt8();
    if (Math.min(width, height, tileWidth, tileHeight, cellWidth, cellHeight) <= 0) throw new Error('尺寸无效');
    const cols = Math.ceil(width / cellWidth);
    const rows = Math.ceil(height / cellHeight);
    const cells = data.readBytes(4 * cols * rows);
    [this._id, this._width, this._height, this._tw, this._th] = [id, width, height, tileWidth, tileHeight];
    [this._gw, this._gh, this._cols, this._rows] = [cellWidth, cellHeight, cols, rows];
    this._points = Uint8Array.from({ length: cols * rows }, (_, i) => cells[4 * i] & (BLOCKED | MASKED | SAFE));
    this._moveAttrs = this._points.map((flags) => (flags & BLOCKED ? 0 : 1));
  }

  /** The NPCs of the map. Their cells are lost for walking until the next map. */
  changeMapNPCInfos(npcs: readonly MapNpc[]): void {
    this._npcInMap.clear();
    this._maskPlayerIndices.clear();
    this._collideCrets.clear();
    this._blockedBy.clear();
    for (const npc of npcs) {
      const { gridX, gridY } = npc;
      if (!this.gridIn(gridX, gridY)) continue;
      const index = this.getGridIdByPoint(gridX, gridY);
      this._npcInMap.set(index, npc);
      this._moveAttrs[index] = 0;
      for (let y = gridY - 1; y <= gridY + 1; y++)
        for (let x = gridX - 1; x <= gridX + 1; x++)
          if (this.gridIn(x, y)) this._maskPlayerIndices.add(this.getGridIdByPoint(x, y));
    }
  }

  /** A creature stands where it is now. */
  handleCretAdded(tmpID: number): void {
    this.handleCretRemove(tmpID);
    const cret = OrvRender.logicData?.crets[tmpID];
    const { wCurX, wCurY } = cret?.location ?? { wCurX: -1, wCurY: -1 };
    if (!cret || !this.gridIn(wCurX, wCurY)) return;
    const index = this.getGridIdByPoint(wCurX, wCurY);
    if (this._blocks(cret, index)) this.addCollideCret(tmpID, index);
  }

  /** It leaves its cell. */
  handleCretRemove(tmpID: number): void {
    const index = this._blockedBy.get(tmpID);
    if (index !== undefined) this.removeCollideCret(tmpID, index);
  }

  private _blocks({ feature, tmpID }: Cret, index: number): boolean {
    switch (feature.btCretType) {
      case CretType.PLAYER:
        return !this.isSafeIndex(index) && !OrvRender.logicData?.isMyRole(tmpID);
      case CretType.NPC:
        return true;
      case CretType.MONSTER:
      case CretType.PET:
        return !!OrvRender.logicData?.map?.templateInfo?.monCollide;
      default:
        return false;
    }
  }

  addCollideCret(tmpID: number, index: number): void {
    const crets = this._collideCrets.get(index) ?? new Set();
    this._collideCrets.set(index, crets.add(tmpID));
    this._blockedBy.set(tmpID, index);
  }

  removeCollideCret(tmpID: number, index: number): void {
    const crets = this._collideCrets.get(index);
    if (!crets?.delete(tmpID)) return;
    if (!crets.size) this._collideCrets.delete(index);
    this._blockedBy.delete(tmpID);
  }

  handleRoutine(origin: Cell, target: Cell): Point[] | null {
    return this.handleRoutineC(origin, target);
  }

  /** A way from cell to cell, as the pixels of their middles, the origin's first. Null when there is none. */
  handleRoutineC(origin: Cell, target: Cell): Point[] | null {
    if (!this.gridIn(origin.x, origin.y) || !this.canMove(target.x, target.y)) return null;
    const [from, to] = [origin, target].map(({ x, y }) => this.getGridIdByPoint(x, y));
    const grid = { cols: this._cols, rows: this._rows, walkable: this._moveAttrs };
    const path = from === to ? null : findPath(grid, from, to);
    return path && [from, ...path].map((index) => this.grid2Pix(index % this._cols, Math.floor(index / this._cols)));
  }

  /** A cell's place in the rows. */
  getGridIdByPoint(x: number, y: number): number {
    return y * this._cols + x;
  }

  /** Only whole cells are on the map. */
  gridIn(x: number, y: number): boolean {
    return Number.isInteger(x) && Number.isInteger(y) && x >= 0 && y >= 0 && x < this._cols && y < this._rows;
  }

  canMove(x: number, y: number): boolean {
    return this.gridIn(x, y) && this._moveAttrs[this.getGridIdByPoint(x, y)] === 1;
  }

  /** One can walk there, and meets no one. */
  isFree(x: number, y: number): boolean {
    return this.canMove(x, y) && !this._collideCrets.has(this.getGridIdByPoint(x, y));
  }

  /** Something stands before those who are there. */
  isMasked({ x, y }: Cell): boolean {
    return this.gridIn(x, y) && (this._points[this.getGridIdByPoint(x, y)] & MASKED) !== 0;
  }

  isSafeIndex(index: number): boolean {
    return (this._points[index] & SAFE) !== 0;
  }

  /** Beside an NPC, who is to stay in sight. */
  masksPlayer({ x, y }: Cell): boolean {
    return this.gridIn(x, y) && this._maskPlayerIndices.has(this.getGridIdByPoint(x, y));
  }

  /** Something to be dug out is there. */
  isMineSpot(x: number, y: number): boolean {
    return Object.values(OrvRender.logicData?.crets ?? {}).some(
      (cret) => cret.location?.wCurX === x && cret.location.wCurY === y && mapUnitOf(cret)?.type === mapUnitOf.STUFF,
    );
  }

  /** The cell of a pixel. */
  getGridPoint(px: number, py: number): Point {
    return new Point(Math.floor(px / this._gw), Math.floor(py / this._gh));
  }

  /** The middle of a cell. */
  grid2Pix(x: number, y: number): Point {
    return new Point((x + 0.5) * this._gw, (y + 0.5) * this._gh);
  }
}
