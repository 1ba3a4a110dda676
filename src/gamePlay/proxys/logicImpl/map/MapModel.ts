/*
 * Puts the player's role on the map that the server names and runs the beat that drives it there.
 * The first map also creates the role's `AI`, sets `operRole` and starts the loop; on later ones
 * these go on and the target is released. A beat lets the AI act, ends states that have run out
 * and, now and then, forgets units out of sight. Removal goes through `MapCrets`, so that the map
 * and the interface hear of it.
 */
import { timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { ImpactSoundRes } from '../../renderImpl/sysImple/Managers/sound/ImpactSoundRes';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { AI } from '../behave/AI';
import { Constant } from '../Constant';
import type { MapChange } from '../cmd/MapChangeCus';
import type { Cret } from '../materias/Cret';
import type { Data } from '../materias/Data';
import type { GameMap } from '../materias/GameMap';
import { MapEffectTpl } from '../types/tpl/MapEffectTpl';
import { MapInfoTpl } from '../types/tpl/MapInfoTpl';
import type { MapCrets } from './MapCrets';

/**
 * Ms between two beats.
 */
const BEAT = 16;
const HEALS_BELOW = 208; // 气血低于多少时自动疗伤（万分比）
/**
 * Ms that have to pass between two sweeps for units out of sight.
 */
const SWEEP = 500;
/** Cells from which a unit can still be seen. */
const SIGHT = 10;
/**
 * Both are values of `type` in `MapEffectTpl`: hidden effects are left out of `effects`, while
 * safe ones stand in both lists.
 */
const SAFE = 1;
const HIDDEN = 4;

/** The map that the player's role stands on, and its beat. */
export class MapModel {
  private _lastSceneUpdateTime = 0;

  constructor(
    private readonly _data: Data,
    private readonly _crets: MapCrets,
  ) {}

  /** "2.1": the role stands elsewhere. */
  handleMapInit(body: MapChange): void {
    const { _data } = this;
    const { mainRole, crets, map } = _data;
    if (map) _data.operRole?.unLockTarget(true);
    else {
      const ai = new AI(mainRole, _data);
      // The table holds ten-thousandths: 3000 would give 0.3.
      AI.healHPPercent = GamePlayTpl.queryValueByID(HEALS_BELOW) / 10_000;
      _data.operRole = Object.assign(mainRole, { ai });
      timer.loop(BEAT, this, this._runLogic);
      OrvRender.logicLeader?.throwStatistics({ event: 15 });
    }
    // Has to come before `tmpId` is set, while `tmpID` is still the id that the role is filed
    // under.
    delete crets[mainRole.tmpID];
    mainRole.sv('location', { ...body.location });
    mainRole.sv('tmpId', body.dwTmpId);
    mainRole.sv('dir', body.btDir);
    SysRef.sendCall('masterServerGridChange', null);
    _data.sv('map', this._mapOf(body, map));
    // Comes after the new `tmpId`, under which it files the role again, and before the map and the
    // actors hear of the change, so that they find no creatures of the last map.
    this._crets.resetAllCrets();
    OrvRender.orvAvatar?.handleLogicCommand('avatarChangeMasterTempId', { value: body.dwTmpId });
    OrvRender.orvMap?.handleLogicCommand('mapInitMap', body);
    SysRef.sendCall('uiMapChange', body);
    OrvRender.orvAvatar?.avatarProxy?.mapChange(body);
    SysRef.soundCtrl.playEffectSound(ImpactSoundRes.TRANSFER);
  }

  private _mapOf({ location, btMapType, dwCurLine }: MapChange, last: GameMap | null): GameMap {
    const { dwMapId } = location;
    // The same map again: template and effects are kept, and loading isn't broken off. Only type
    // and line are renewed.
    if (last?.dwBaseId === dwMapId) return { ...last, btMapType, dwCurLine };
    if (last) OrvRender.resourceLoader?.handleLogicCommand('abandonLoadingTask');
    const rows = TplTable.getTbl(MapEffectTpl).getTplInfo(dwMapId) ?? [];
    // Ids count from 1 over the unfiltered rows, so an effect has the same id in both lists: of
    // two rows with types 4 and 1, the second has id 2 in each.
    const all = rows.map((row, i) => ({ tmpId: i + 1, row }));
    return {
      dwBaseId: dwMapId,
      btMapType,
      dwCurLine,
      templateInfo: TplTable.getTbl(MapInfoTpl).getTplInfo(dwMapId),
      effects: all.filter(({ row }) => row.type !== HIDDEN),
      safeEffects: all.filter(({ row }) => row.type === SAFE),
    };
  }

  private _runLogic(): void {
    this._data.operRole?.ai.update();
    for (const cret of Object.values(this._data.crets)) endStates(cret);
    this.updateAvatarInScene();
  }

  /** What is out of sight is forgotten. */
  updateAvatarInScene(): void {
    // Creatures in `crets` aren't swept here, only simple ones and dropped items.
    const { operRole, simpleCrets, dropItems } = this._data;
    if (!operRole?.location || timer.now - this._lastSceneUpdateTime < SWEEP) return;
    this._lastSceneUpdateTime = timer.now;
    const { wCurX, wCurY } = operRole.location;
    // Measured on each axis by itself: 10 cells away is still in sight, 11 is not. A missing
    // coordinate falls back to the role's own and so counts as near.
    const isFar = (x = wCurX, y = wCurY) => Math.abs(x - wCurX) > SIGHT || Math.abs(y - wCurY) > SIGHT;
    // `Object.values` makes a list first, so entries can be deleted during the loop.
    for (const { tmpId, location } of Object.values(simpleCrets))
      if (isFar(location?.wCurX, location?.wCurY)) this._crets.handleAvatarRemove({ dwTmpId: tmpId });
    for (const { dwItemTmpId, dwCurx, dwCury } of Object.values(dropItems))
      if (isFar(dwCurx, dwCury)) this._crets.handleAvatarRemove({ dwTmpId: dwItemTmpId });
  }
}

/** Those whose time is up. */
function endStates(cret: Cret): void {
  // A state without a rest time counts as endless. One made at 1000 with a rest of 100 is still
  // there at 1100 and ends at the first beat after that.
  for (const { dwStatusId, dwCreateTime = 0, dwRestTime = Constant.IFINIT_STATE_TIME } of Object.values(cret.states))
    if (dwRestTime !== Constant.IFINIT_STATE_TIME && timer.now - dwCreateTime > dwRestTime)
      cret.deleteStatus(dwStatusId, true);
}
