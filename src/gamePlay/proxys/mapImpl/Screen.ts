import { Ease, Point, pointer, Sprite, stage, Tween } from '#engine';
import type { IAvatarProxy } from '#src/game/orv/avatar/IAvatarProxy';
import { MapCmd } from '#src/game/orv/map/MapCmd';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import type { Cret } from '../logicImpl/materias/Cret';
import { BehaveType } from '../logicImpl/types/BehaveType';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import { getNextGridOfDir, getSideGridsOfAngle, parseDir } from './gridDirections';
import { MapCamera } from './MapCamera';
import type { MapGateTpl } from './MapGateTpl';
import { MapUtil } from './MapUtil';
import { NearEffects } from './NearEffects';
import type { Shake } from './ScreenShake';
import { ScreenShake } from './ScreenShake';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

const DEAD = 1;
const FLASH = 300;

/** What a creature can't walk in, and what the player is told. */
const bonds = {
  shackled: '定身状态，不能移动',
  paralysis: '麻痹状态，不能移动',
  beatenDown: '击倒状态，不能移动',
} as const;

/** The world map as the player sees it: taps on it move the player's role. */
export class Screen extends MapCamera {
  currentMapName = '';
  currentMapId = -1;
  /** The role may walk this way. Without a target the player holds the pointer down. */
  sendMoveToPlayer: (path: Point[], target: Cell | null, held: boolean) => void = () => {};
  /** There is something to see. */
  baseClipOK: () => void = () => {};
  private readonly _shake = new ScreenShake(this.layer);
  private readonly _bloodMask = new Sprite();
  private readonly _effects = new NearEffects(this.tileMap);

  constructor(width = 800, height = 600) {
    super();
    this._bloodMask.graphics.fillCircle(0, 0, 100, '#FF0000');
    Object.assign(this._bloodMask, { blendMode: 'multiply', scaleX: 0, scaleY: 0 });
    this.addChild(this._bloodMask);
    this.resize(width, height);
    stage.on('resize', this, () => this.resize(stage.width, stage.height));
    this.tileMap.on('mousedown', this, this.handleMoveCheck);
  }

  getLayer(): Sprite {
    return this.layer;
  }

  /** Shows the map whose settings are read. */
  open(resID: string, gates: readonly MapGateTpl[]): void {
    this._effects.reset(gates);
    this.asyncRolePos = true;
    this.updateCanMoveRect();
    this.tileMap.open(resID, () => this.baseClipOK());
    this.moveTo(this.viewX, this.viewY);
  }

  /** The player's role stands in this cell. */
  showEffectsNear(cell: Cell): void {
    this._effects.checkUpdateMapEffect(cell);
    this._effects.checkUpdateGateEffect(cell);
  }

  // --- Walking
  /** The way of a creature to a cell, without the cell that it stands in. Null when it can't go, or is on its way there. */
  getSuitablePath(cret: Cret | null, target: Cell | null): Point[] | null {
    const { avatar } = this;
    const origin = cret && avatar?.getRoleGridPoint(cret.tmpID);
    if (!origin || !target || avatar?.cretSameDest(new Point(target.x, target.y), cret.tmpID)) return null;
    if (cret.lifeState === DEAD) return null;
    if (cret === OrvRender.logicData?.operRole && !this.asyncRolePos) return null;
    for (const [bond, words] of Object.entries(bonds))
      if (cret[bond as keyof typeof bonds]) {
        SendMsgTools.message(words);
        return null;
      }
    const { location } = cret;
    // First it ends the step that it is taking.
    const start = location && avatar?.roleIsMoving(cret.tmpID) ? { x: location.wCurX, y: location.wCurY } : origin;
    const isThere = start !== origin && start.x === target.x && start.y === target.y;
    return isThere ? [MapUtil.grid2Pix(target, true)] : (this.mapConfig.handleRoutine(start, target)?.slice(1) ?? null);
  }

  /** The player has tapped the map. */
  handleMoveCheck(): void {
    const from = this.avatar?.getMasterGridPoint();
    const { operRole } = OrvRender.logicData ?? {};
    if (!from || !operRole) return;
    const tapped = this._pointed();
    const target = MapUtil.pix2Grid(tapped);
    const { mapConfig } = this;
    if (target.x === from.x && target.y === from.y) {
      const { x, y } = this.avatar!.getMasterPixPoint()!;
      this.avatar?.RoleChangeDir(operRole.tmpID, parseDir(tapped.x - x, tapped.y - y));
      return;
    }
    const isDiagonal = Math.abs(target.x - from.x) === 1 && Math.abs(target.y - from.y) === 1;
    if (isDiagonal && mapConfig.isMineSpot(from.x, from.y)) handleDigMineReq(target);
    else this.handleMove(MapUtil.getCanMoveSpotAround(from, target));
  }

  /** While the pointer is held, the role goes on towards it, and along what is in its way. */
  checkMove2MouseDir(): void {
    const from = this.avatar?.getMasterPixPoint();
    if (!from || !pointer.holds(this.tileMap)) return;
    const to = this._pointed();
    const grid = MapUtil.pix2Grid(from);
    const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    const ahead = getNextGridOfDir(grid, parseDir(to.x - from.x, to.y - from.y));
    const ways = [ahead, ...getSideGridsOfAngle(grid, angle === 180 ? -180 : angle)];
    const next = ways.find(({ x, y }) => this.mapConfig.canMove(x, y));
    const { x, y } = MapUtil.pix2Grid(to);
    if (next && (x !== grid.x || y !== grid.y)) this.handleMove(next, true);
  }

  handleMove(target: Cell, isDown = false): void {
    const path = this.getSuitablePath(OrvRender.logicData?.operRole ?? null, target);
    if (path?.length) this.sendMoveToPlayer(path, isDown ? null : target, isDown);
  }

  /** One of the player's roles goes into its next cell. */
  sendMove2Server(tmpID: number, pos: Cell, stand: Cell): void {
    const data = OrvRender.logicData;
    const cret = data?.crets[tmpID];
    const { location } = cret ?? {};
    if (!data || !cret || !location || (location.wCurX === pos.x && location.wCurY === pos.y)) return;
    const place = { ncurx: pos.x, ncury: pos.y, wStandX: stand.x, wStandY: stand.y };
    const i64SrvTime = data.srvRunMiniSec;
    SysRef.sendRpcNotice(MapCmd.MOVE, { ...place, cretIndex: cret.index, i64SrvTime });
    Object.assign(location, { wCurX: pos.x, wCurY: pos.y });
    if (cret === data.operRole) SysRef.sendCall('masterServerGridChange', null);
  }

  // --- What befalls the view
  shake(shake: Shake = {}): void {
    this._shake.start(shake);
  }

  /** A red flash that spreads from the player's role. */
  bloodFlash(): void {
    const place = this.avatar?.getMasterPixPoint();
    if (!place) return;
    const { _bloodMask: mask } = this;
    Object.assign(mask, { x: place.x - this.viewX, y: place.y - this.viewY, scaleX: 0, scaleY: 0 });
    const complete = (): void => void Object.assign(mask, { scaleX: 0, scaleY: 0 });
    Tween.to(mask, { scaleX: 10, scaleY: 10 }, FLASH, { ease: Ease.circIn, coverBefore: true, complete });
  }

  protected get avatar(): IAvatarProxy | null {
    return OrvRender.orvAvatar?.avatarProxy ?? null;
  }

  /** The pixel of the map below the pointer. */
  private _pointed(): Point {
    return this.tileMap.globalToLocal(pointer.x, pointer.y);
  }
}

function handleDigMineReq({ x, y }: Cell): void {
  OrvRender.logicLeader?.handleMapCommand('changeBehave', { dwType: BehaveType.DIG_MINE, dwGridX: x, dwGridY: y });
}
