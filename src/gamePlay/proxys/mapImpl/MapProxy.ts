import type { Point } from '#engine';
import { ByteBuffer, stage, timer } from '#engine';
import type { IAvatarProxy } from '#src/game/orv/avatar/IAvatarProxy';
import type { IMapProxy } from '#src/game/orv/map/IMapProxy';
import type { OrvMap } from '#src/game/orv/map/OrvMap';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ResourceStored } from '#src/game/resource/loader/ResourceStored';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { MapChange } from '../logicImpl/cmd/MapChangeCus';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import { MapCreatures, tellActors, tellRole } from './MapCreatures';
import type { MoveTask } from './MapTasks';
import { MapTasks } from './MapTasks';
import { MapUtil } from './MapUtil';
import { gatesOf } from './mapRoutes';
import { Screen } from './Screen';
import type { Shake } from './ScreenShake';

declare module '#game' {
  interface LocalNotices {
    /** Another map shows. Sizes are pixels. */
    switch_stage: {
      readonly mapId: number;
      readonly mapName: string;
      readonly bigMapW: number;
      readonly bigMapH: number;
      readonly mapType: number;
      readonly npcs: readonly object[];
      readonly gates: readonly object[];
      readonly monsters: readonly object[];
    };
    /** The way that the player's role takes, in pixels of the map. */
    showRoutine: readonly Point[];
  }
}

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** Ms. */
const BEAT = 500;
const DEAD = 1;
/** "小贴士：" */
const TIP = 514; // 小贴士：

/** Runs the world map: shows it, and moves the player's role over it. */
export class MapProxy extends MapCreatures implements IMapProxy {
  private _screen: Screen | null = null;
  private readonly _tasks = new MapTasks(
    (cret, cell) => this._screen?.getSuitablePath(cret, cell) ?? null,
    (tmpID) => this._stop(tmpID),
  );
  private _mapType = 0;
  /** Whoever was on a way has yet to go on. */
  private _isNew = false;
  /** The id of the player's role on this map. */
  private _masterId = 0;

  constructor(private readonly _leader: OrvMap) {
    super();
  }

  /** Null until the gameplay code has started. */
  static getInstance(): MapProxy | null {
    return OrvRender.orvMap?.mapProxy as MapProxy | null;
  }

  /** Null until the player comes to the first map. */
  get screen(): Screen | null {
    return this._screen;
  }

  // --- Maps
  /** The player's role stands on another map, or elsewhere on this one. */
  handleMapInit({ btMapType, dwTmpId, location }: MapChange): void {
    const isFirst = !this._screen;
    const screen = this._screen ?? this.initializeMap();
    this._mapType = btMapType;
    if (screen.currentMapId !== location.dwMapId) {
      const tip = this.data?.map?.templateInfo?.tip;
      this._leader.send('mapLoading', { tip: tip && StrTools.getLocalText(TIP) + tip });
      this._leader.send('changeState', 'preloading');
    }
    this.loadMap(screen, location.dwMapId);
    this._tasks.updateMoveTaskID(this._masterId, dwTmpId);
    this._masterId = dwTmpId;
    if (isFirst) {
      this.createMaster();
      timer.loop(BEAT, this, this.runMapLogic);
      this._leader.send('addMasterOk', null);
    } else {
      // After the new map's settings: cells can have another size.
      this.momentMove({ ...location, dwTmpId });
      tellActors('avatarMoveAllCrets', {});
    }
  }

  initializeMap(): Screen {
    const screen = new Screen(stage.width, stage.height);
    screen.sendMoveToPlayer = (...way) => this.sendMoveToPlayer(...way);
    screen.baseClipOK = () => this.baseClipOK();
    this._screen = screen;
    OrvRender.myMap.addChild(screen);
    this._leader.send('layerInitialize', screen.layer);
    return screen;
  }

  /** Its settings bear the name of its picture. */
  loadMap(screen: Screen, mapId: number): void {
    const { name = '', resID = 0 } = this.data?.map?.templateInfo ?? {};
    const settings = ResourceStored.mapCfg.get(`${resID}`);
    if (!settings) Logger.getMe().error(`没有地图配置：${mapId}`, this);
    Object.assign(screen, { currentMapId: mapId, currentMapName: name });
    MapUtil.curCfg.setDatadata(settings ?? new ByteBuffer());
    screen.open(settings ? `${resID}` : '', gatesOf(mapId));
  }

  /** There is something to see of the new map. */
  baseClipOK(): void {
    const { currentMapId: mapId = 0, currentMapName: mapName = '' } = this._screen ?? {};
    const { width: bigMapW, height: bigMapH } = MapUtil.curCfg;
    const stands = { npcs: [], gates: [], monsters: [] };
    SysRef.sendCall('switch_stage', { mapId, mapName, bigMapW, bigMapH, ...stands, mapType: this._mapType });
    MapUtil.curCfg.changeMapNPCInfos(stands.npcs);
    // They may have come before the picture.
    for (const tmpID of Object.keys(this.data?.crets ?? {})) MapUtil.curCfg.handleCretAdded(Number(tmpID));
    this._leader.send('changeState', 'normal');
    this._isNew = true;
    stage.focus = null;
  }

  /** The view follows the player's role from now on. */
  startSyncPos(): void {
    timer.frameLoop(1, this, this._follow);
  }

  runMapLogic(): void {
    const cell = this._actors?.getRoleGridPoint(this._masterId);
    if (cell)
      tellActors('changeAlpha', { id: this._masterId, alpha: MapUtil.curCfg.isMasked(cell) ? 0.7 : 1, type: 1 });
  }

  // --- Walking
  /** The player wants the role to go this way. */
  sendMoveToPlayer(path: readonly Point[], target: Cell | null, dirMove: boolean): void {
    const id = this.data?.operRole?.tmpID ?? 0;
    const goal = path.at(-1);
    if (!goal || !this._actors?.roleCanMove(id) || this._actors.cretSameDest(MapUtil.pix2Grid(goal), id)) return;
    tellRole('changeBehave', null);
    const pixPoint = target && MapUtil.grid2Pix(target, true);
    tellActors('moveMudule', { id, point: path, moveType: 'run', pixPoint, dirMove });
    SysRef.sendCall('showRoutine', path);
    this.clearMapPath(id);
  }

  move2TaskPos(task: MoveTask): void {
    this._tasks.move2TaskPos(task);
  }

  clearMapPath(tmpID: number): void {
    this._tasks.clearMapPath(tmpID);
  }

  /** The player's role stands still, or is to do so. */
  handleRoleStopMove(): void {
    this._tasks.arrived(this._masterId);
    this._stop(this._masterId);
  }

  /** A role of the player's turns to this pixel, in its next cell. */
  checkSendMove2Server(tmpID: number, pos: Cell): void {
    const stand = this._actors?.getRoleGridPoint(tmpID);
    if (!stand) return;
    this._screen?.sendMove2Server(tmpID, MapUtil.pix2Grid(pos), stand);
    if (tmpID === this._masterId) this._masterMoved();
  }

  // --- Others
  /** The dead go nowhere, and bar no one's way. */
  handleLifeStateChange({ dwTmpId, curLifeState }: { readonly dwTmpId: number; readonly curLifeState: number }): void {
    if (curLifeState !== DEAD) return;
    this.clearMapPath(dwTmpId);
    MapUtil.curCfg.handleCretRemove(dwTmpId);
  }

  shake(shake: Shake): void {
    this._screen?.shake(shake);
  }

  /** No map has any as yet. */
  showWarFog(): void {}

  /** Every 30 ms. */
  update(): void {
    // The code of the actors may come after the first map.
    if (!this._isNew || !this._actors) return;
    this._isNew = false;
    this._tasks.goOn();
    this._masterMoved();
  }

  private get _actors(): IAvatarProxy | null {
    return OrvRender.orvAvatar?.avatarProxy ?? null;
  }

  /** After the step that it is taking. */
  private _stop(id: number): void {
    tellActors('moveMudule', { id, point: [], moveType: 'run' });
  }

  private _masterMoved(): void {
    const { wCurX: x, wCurY: y } = this.data?.mainRole.location ?? { wCurX: 0, wCurY: 0 };
    this._screen?.showEffectsNear({ x, y });
  }

  private _follow(): void {
    const pos = this._actors?.getMasterPixPoint();
    if (pos) this._screen?.checkSyncViewPos2Master(pos);
  }
}
