import type { Point } from '#engine';
import { CretType, FeatureTool, MyLogicData, TplTable } from '#game';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { MapUtil } from '#src/gamePlay/proxys/mapImpl/MapUtil';
import { PlotActionType } from './PlotActionType';
import { PlotActors } from './PlotActors';
import { PlotCast } from './PlotCast';
import type { PlotTpl } from './PlotTpl';
import { actors, tellActors, tellMap } from './plotScene';

/** What rows of monsters may say for the map. */
interface MapRow {
  readonly modelId?: number | string;
  readonly title?: string;
  readonly moveSpeed?: number;
  readonly type?: number;
}

const RUNNER = 4;
const MODELS = 6;
/** Effects that burst once. */
const BURST = 2;
/** Effects above all figures. */
const ABOVE = 2;

/** A step of a scene on the map. */
export class PlotAction {
  private readonly _scene = PlotActors.getMe();

  constructor(private readonly _row: PlotTpl) {}

  static get focusActorID(): number {
    return PlotActors.getMe().focusActorID;
  }
  static set focusActorID(id: number) {
    PlotActors.getMe().focusActorID = id;
  }

  static attachStatus(actorID: number, statusID: number): void {
    PlotActors.getMe().attachStatus(actorID, statusID);
  }
  static momentMove(actorID: number, point: Point): void {
    PlotActors.getMe().momentMove(actorID, point);
  }
  static disposeCreatedCrets(): void {
    PlotActors.getMe().disposeCreatedCrets();
  }
  static killAllAction(): void {
    PlotActors.getMe().killAllAction();
  }

  checkStartAction(): void {
    const { type, focus2Me, actorID } = this._row;
    if (focus2Me) PlotAction.focusActorID = actorID;
    const run: Readonly<Record<number, () => void>> = {
      [PlotActionType.RESPAWN_CRET]: () => this._respawnCret(),
      [PlotActionType.RESPAWN_SIMPLE]: () => this._respawnSimpleCret(),
      [PlotActionType.MOVE]: () => this._move(),
      [PlotActionType.CAST_SKILL]: () => new PlotCast(this._row).castSkill(),
      [PlotActionType.DELETE_CRET]: () => this._deleteCret(),
      [PlotActionType.ACT_MOTION]: () => actors()?.roleGoToAndPlay(actorID, false, this._row.motionName),
      [PlotActionType.SHOW_EFFECT]: () => this._showEffect(),
      [PlotActionType.SPEAK]: () => actors()?.roleChat({ dwTmpId: actorID, message: this._row.speakText }),
    };
    run[type]?.();
  }

  private get _point(): Point {
    return MapUtil.grid2Pix(this._row.targetCoord, true);
  }

  private _respawnCret(): void {
    const { actorID, actorName, actorTplID, curHP, dir, maxHP, models, targetCoord } = this._row;
    const row = TplTable.getTbl(MonsterTpl).getTplInfo(actorTplID) as (MonsterTpl & MapRow) | null;
    const cret = new Cret();
    this._scene.locate(cret, targetCoord, dir);
    const isPerson = actorID === 0 || models !== '';
    const { feature } = MyLogicData.role;
    const Feature = actorID === 0 ? feature.Feature : readModels(models);
    const kind = isPerson ? { btCretType: CretType.PLAYER, Feature } : { btCretType: CretType.MONSTER };
    const name = actorID === 0 ? MyLogicData.name : actorName;
    const dwMoveSpeed = row?.moveSpeed;
    const values = { tmpId: actorID, name, lifeState: 0, curHP, maxHP, dir, moveSpeed: dwMoveSpeed ?? 0 };
    for (const [key, value] of Object.entries(values)) cret.sv(key as 'dir', value as number);
    cret.sv('feature', { dwCretTypeId: actorTplID, dwMoveSpeed, ...kind });
    // As on the map itself, the player's figure stands for a look without models.
    const own = FeatureTool.myModelID || (feature.Feature?.sex ?? 0);
    const szModel = actorID === 0 ? own : isPerson ? undefined : row?.modelId || row?.sceneModel;
    const look = { szModel, dir, point: this._point, szTitle: row?.title ?? '', templateInfo: row, cret };
    this._scene.table.set(actorID, cret);
    tellActors('createMudule', look);
  }

  private _respawnSimpleCret(): void {
    const { actorID, actorTplID, targetCoord } = this._row;
    const row = TplTable.getTbl(MonsterTpl).getTplInfo(actorTplID) as (MonsterTpl & MapRow) | null;
    const cret = new Cret();
    cret.sv('tmpId', actorID);
    cret.sv('baseId', actorTplID);
    this._scene.locate(cret, targetCoord);
    const look = { szModel: row?.modelId || row?.sceneModel, szTitle: row?.title ?? '', point: this._point };
    this._scene.table.set(actorID, cret);
    tellActors('createMudule', { ...look, templateInfo: row, cret, bSingle: true });
  }

  private _move(): void {
    const { actorID: id, dir, targetCoord } = this._row;
    const cret = this._scene.table.get(id);
    if (!cret) return;
    const row = cret.getTplInfo() as MapRow | null;
    if (row) tellActors('moveMudule', { id, dir, point: this._point, moveType: row.type === RUNNER ? 'run' : 'walk' });
    this._scene.locate(cret, targetCoord, dir);
    tellActors('changeAlpha', { id, alpha: MapUtil.curCfg.isMasked(targetCoord) ? 0.5 : 1 });
  }

  private _deleteCret(): void {
    tellMap('removeCret', { dwTmpId: this._row.actorID, btCretType: CretType.MONSTER });
  }

  private _showEffect(): void {
    const { effectID: effectId, targetCoord } = this._row;
    tellActors('createMudule', { tmpId: 0, effectId, type: BURST, ...targetCoord, hidePlayer: ABOVE }, 'mapEffect');
  }
}

function readModels(text: string): { readonly job: number; readonly arModels: readonly number[] } {
  const [job = '', list = ''] = text.split(',');
  const models = list.split('-').map((model) => Number(model) || 0);
  return { job: Number(job) || 0, arModels: Array.from({ length: MODELS }, (_, i) => models[i] ?? 0) };
}
