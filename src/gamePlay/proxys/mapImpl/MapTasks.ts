import type { Point } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Cret } from '../logicImpl/materias/Cret';
import { MapUtil } from './MapUtil';
import type { RouteNode } from './mapRoutes';
import { findMapRoute } from './mapRoutes';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** Where a creature is to go, perhaps on another map. */
export interface MoveTask {
  readonly tmpID: number;
  readonly dwMapId: number;
  /** -1, -1 stops it. */
  readonly pos: Cell;
  /** That cell is meant, whatever the map says. */
  readonly posCanMove?: boolean;
}

/** Walks creatures to where they have something to do, by way of gates. */
export class MapTasks {
  // By the creatures' ids on the map.
  private readonly _mapRoutine = new Map<number, RouteNode[]>();
  private readonly _targetTaskPos = new Map<number, MoveTask>();
  private readonly _lastMovePos = new Map<number, Cell>();

  constructor(
    private readonly _findWay: (cret: Cret, cell: Cell) => Point[] | null,
    private readonly _stop: (tmpID: number) => void,
  ) {}

  clearMapPath(tmpID: number): void {
    this._mapRoutine.delete(tmpID);
    this._targetTaskPos.delete(tmpID);
    // It goes elsewhere now: sent there again, it must turn round.
    this._lastMovePos.delete(tmpID);
  }

  /** The creature is known by another id now. */
  updateMoveTaskID(oldId: number, newId: number): void {
    if (oldId === newId) return;
    for (const list of [this._mapRoutine, this._targetTaskPos, this._lastMovePos] as Map<number, unknown>[]) {
      if (list.has(oldId)) list.set(newId, list.get(oldId));
      list.delete(oldId);
    }
  }

  move2TaskPos(task: MoveTask): void {
    const { tmpID, pos, posCanMove } = task;
    this._targetTaskPos.set(tmpID, task);
    const mapId = OrvRender.logicData?.map?.dwBaseId ?? 0;
    if (Number(task.dwMapId) !== mapId) {
      const route = findMapRoute(mapId, Number(task.dwMapId));
      if (route) this._mapRoutine.set(tmpID, route);
      this._toNextGate(tmpID);
      return;
    }
    const last = this._lastMovePos.get(tmpID) ?? { x: 0, y: 0 };
    const avatar = OrvRender.orvAvatar?.avatarProxy;
    if (pos.x === -1 && pos.y === -1) {
      this.clearMapPath(tmpID);
      this._stop(tmpID);
    } else if (!avatar?.roleIsMoving(tmpID) || last.x !== pos.x || last.y !== pos.y) {
      this._lastMovePos.set(tmpID, pos);
      const from = avatar?.getRoleGridPoint(tmpID);
      if (from) this.moveCret2Pos(cretOf(tmpID), MapUtil.getCanMoveSpotAround(from, pos, posCanMove));
    }
  }

  /** It stands where its way has ended: on this map there's nothing left to do. */
  arrived(tmpID: number): void {
    const task = this._targetTaskPos.get(tmpID);
    if (task && Number(task.dwMapId) === OrvRender.logicData?.map?.dwBaseId) this._targetTaskPos.delete(tmpID);
  }

  /** Another map shows: whoever was on a way goes on. */
  goOn(): void {
    const mapId = OrvRender.logicData?.map?.dwBaseId;
    for (const [tmpID, route] of this._mapRoutine) if (route[0]?.mapId === mapId) this._toNextGate(tmpID);
    for (const [tmpID, { dwMapId, pos }] of this._targetTaskPos)
      if (Number(dwMapId) === mapId) this.moveCret2Pos(cretOf(tmpID), pos);
  }

  moveCret2Pos(cret: Cret | null, cell: Cell | null): void {
    const from = cret && OrvRender.orvAvatar?.avatarProxy?.getRoleGridPoint(cret.tmpID);
    if (!from || !cell) return;
    const target = MapUtil.getCanMoveSpotAround(from, cell);
    const point = this._findWay(cret, target);
    if (!point?.length) return;
    const pixPoint = MapUtil.grid2Pix(target, true);
    OrvRender.orvAvatar.handleLogicCommand('moveMudule', { id: cret.tmpID, point, moveType: 'run', pixPoint });
  }

  private _toNextGate(tmpID: number): void {
    const gate = this._mapRoutine.get(tmpID)?.shift();
    if (gate) this.moveCret2Pos(cretOf(tmpID), { x: gate.gateX, y: gate.gateY });
  }
}

const cretOf = (tmpID: number): Cret | null => OrvRender.logicData?.crets[tmpID] ?? null;
