/*
 * Keeps the creatures of a map scene in one shared table, keyed by actor id, and changes their
 * logic data while notices tell the view. Delayed steps are timers owned by that same table, so
 * one call can cancel them without touching the creatures. Removing the creatures is a separate
 * step.
 */
import type { Point } from '#engine';
import { timer } from '#engine';
import { Constant, CretType, StatusTpl } from '#game';
import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { MapUtil } from '#src/gamePlay/proxys/mapImpl/MapUtil';
import { single } from '#src/kelto/framework/single';
import { tellActors, tellMap } from './plotScene';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** Whoever a scene on the map has brought. They live as long as it does. */
export class PlotActors {
  /** What is still to happen hangs on this. */
  readonly table = new Map<number, Cret>();
  focusActorID = 0;

  static getMe(): PlotActors {
    return single(PlotActors);
  }

  /** Its place changes for the logic alone. */
  locate(cret: Cret, { x, y }: Cell, btDir = cret.location?.btDir ?? 0): void {
    cret.sv('location', { dwMapId: 0, wCurX: x, wCurY: y, btDir });
  }

  later(ms: number, run: () => void): void {
    timer.once(ms, this.table, run);
  }

  attachStatus(actorID: number, statusID: number): void {
    const cret = this.table.get(actorID);
    if (!cret) return;
    const row = StatusTpl.queryByIDNLevel(statusID);
    const { now } = timer;
    // A row that gives no time, or no row at all, makes the status endless.
    const time = (row as { readonly time?: number } | null)?.time ?? Constant.IFINIT_STATE_TIME;
    const held = cret.states[statusID] ?? { dwStatusId: statusID, templateInfo: row };
    // Attaching a status again restarts its time, because the creation time is overwritten.
    cret.states[statusID] = { ...held, dwLevel: 1, dwCreateTime: now, dwRestTime: time } as (typeof cret.states)[0];
    // The view gets the whole list, oldest first, with the time that is left: 5000 ms attached
    // 2000 ms ago counts as 3000. Endless ones keep their marker, since subtracting would turn it
    // into an ordinary time.
    const states = Object.values(cret.states)
      .map(({ dwStatusId, dwCreateTime = 0, dwRestTime = 0, templateInfo }) => ({
        dwStatusId,
        bNew: dwStatusId === statusID,
        startTime: dwCreateTime,
        templateInfo,
        effectId: templateInfo?.effID,
        restTime: dwRestTime === Constant.IFINIT_STATE_TIME ? dwRestTime : dwRestTime - (now - dwCreateTime),
      }))
      .sort((a, b) => a.startTime - b.startTime);
    // Thanks to the sort, the newest status that has a dye wins; 0 is sent when none has.
    const dwDyeType = states.findLast(({ templateInfo }) => templateInfo?.dyeType)?.templateInfo?.dyeType ?? 0;
    tellActors('avatarAcceptStateBuff', { dwTmpId: actorID, states });
    tellActors('avatarRoleDyeing', { dwTmpId: actorID, dwDyeType });
  }

  /** At once to this pixel. */
  momentMove(id: number, point: Cell): void {
    const cret = this.table.get(id);
    if (!cret) return;
    // The logic takes the cell, while the view below gets the exact pixel.
    this.locate(cret, MapUtil.pix2Grid(point));
    tellActors('moveMudule', { id, point, moveType: 'momentMove' });
  }

  disposeCreatedCrets(): void {
    for (const dwTmpId of this.table.keys()) tellMap('removeCret', { dwTmpId, btCretType: CretType.MONSTER });
    this.table.clear();
  }

  /** What is under way ends here. */
  killAllAction(): void {
    timer.clearAll(this.table);
  }
}
