/*
 * Passes notices and commands on to the map proxy, which does the work. Notices, logic, avatar and
 * UI commands each have a table of their own, and `_run` looks the name up in the one it is given.
 * The proxy can be made only once `GamePlay.code` is there, so until then whatever comes is
 * dropped, not kept for later.
 */
import type { Sprite } from '#engine';
import { Leader } from '#src/kelto/framework/Leader';
import type { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { GamePlay } from '../../GamePlay';
import type { IMapProxy } from './IMapProxy';
import { MapCmd } from './MapCmd';
import { OrvMapNotice } from './OrvMapNotice';

type Fields = Readonly<Record<string, unknown>>;
type Handler = (proxy: IMapProxy, body: Fields, type?: unknown) => void;

const notices: Readonly<Record<string, Handler>> = {
  [OrvMapNotice.MAP_MASTER_CREATED]: (proxy) => proxy.startSyncPos(),
  [MapCmd.RET_MOVE]: (proxy, body) => proxy.handleMove(body),
  [OrvMapNotice.MAP_NPC_TALK]: (proxy, body) => proxy.handleNPCTalk(body),
  [MapCmd.SPACE_MOVE]: (proxy, body) => proxy.handleSpaceMove(body),
  [OrvMapNotice.SKILL_SPACE_MOVE]: (proxy, body) => proxy.handleSkillSpaceMove(body),
  [OrvMapNotice.PLAYER_LIFE_STATE_CHANGE]: (proxy, body) => proxy.handleLifeStateChange(body),
};

/**
 * Both logic and UI commands lead here. The creature's old path goes first, then it gets its new
 * target.
 */
const moveToTask: Handler = (proxy, body) => {
  proxy.clearMapPath(body.tmpID);
  proxy.move2TaskPos(body);
};

const logicCommands: Readonly<Record<string, Handler>> = {
  [OrvMapNotice.MAP_MOVE_TO_TASK_POS]: moveToTask,
  [OrvMapNotice.MAP_CREAT_MASTER]: (proxy, body) => proxy.createMaster(body),
  // Left out, or anything but 'simple', the type means a full creature.
  [OrvMapNotice.MAP_CREATE_CRET]: (proxy, body, type) => proxy.addCret(body, type === 'simple'),
  [OrvMapNotice.MAP_INIT_MAP]: (proxy, body) => proxy.handleMapInit(body),
  [OrvMapNotice.MAP_SHAKE_SCREEN]: (proxy, body) => proxy.shake(body),
  [OrvMapNotice.REMOVE_CRET]: (proxy, body) => proxy.removeCret(body),
  [OrvMapNotice.MAP_CHECK_SEND_MOVE_2_SERVER]: (proxy, body) => {
    if (body) proxy.checkSendMove2Server(body.tmpID, body.pos);
  },
  [OrvMapNotice.SHOW_WAR_FOG]: (proxy, body) => proxy.showWarFog(body.show),
};

const avatarCommands: Readonly<Record<string, Handler>> = {
  [OrvMapNotice.MAP_CREATURE_CLICKED]: (proxy, body) => proxy.handleCretClick(body),
  [OrvMapNotice.AVATAR_ROLE_STOP_MOVE]: (proxy) => proxy.handleRoleStopMove(),
  [OrvMapNotice.CHECK_MOVE_2_MOUSE_DIR]: (proxy) => proxy.screen?.checkMove2MouseDir(),
};

const uiCommands: Readonly<Record<string, Handler>> = {
  [OrvMapNotice.MAP_MOVE_TO_TASK_POS]: moveToTask,
  [OrvMapNotice.MAP_TWEEN_TO_POS]: (proxy, body) => proxy.screen?.handleTweenCmd(body),
};

/** In front of the world map. */
export class OrvMap extends Leader {
  mapProxy: IMapProxy | null = null;

  /**
   * Names each key of `notices`, and 'gamePlayLoaded', which `execute` handles itself.
   */
  override getLeaderNoticeList(): string[] {
    const { MAP_MASTER_CREATED, MAP_INIT_MAP, MAP_CREAT_MASTER, MAP_NPC_TALK } = OrvMapNotice;
    return [
      'gamePlayLoaded',
      MAP_MASTER_CREATED,
      MapCmd.RET_MOVE,
      MAP_INIT_MAP,
      MAP_CREAT_MASTER,
      MAP_NPC_TALK,
      MapCmd.SPACE_MOVE,
      'RestLogin',
      OrvMapNotice.SKILL_SPACE_MOVE,
      OrvMapNotice.PLAYER_LIFE_STATE_CHANGE,
    ];
  }

  override execute({ name, body }: TotemNotice): void {
    this.logger.debug(`execute:${name}`, this);
    if (name === 'gamePlayLoaded') this._makeProxy();
    else this._run(notices, name, body);
  }

  override update(): void {
    this.mapProxy?.update();
  }

  /**
   * Tries to make the proxy first, so a logic command doesn't depend on 'gamePlayLoaded' having
   * come. Avatar and UI commands don't try.
   */
  handleLogicCommand(cmd: string, body?: unknown, type?: unknown): void {
    this._makeProxy();
    this._run(logicCommands, cmd, body, type);
  }

  handleAvatarCommand(cmd: string, body?: unknown, type?: unknown): void {
    this._run(avatarCommands, cmd, body, type);
  }

  handleUICommand(cmd: string, body?: unknown, type?: unknown): void {
    this._run(uiCommands, cmd, body, type);
  }

  /**
   * Null before there is a proxy, and also while the proxy has no screen yet.
   */
  getLayer(): Sprite | null {
    return this.mapProxy?.screen?.getLayer() ?? null;
  }

  private _makeProxy(): void {
    // Without the code `MapProxy` is undefined and `mapProxy` stays null, so a later call can try
    // again. A proxy that exists is kept.
    const { MapProxy } = GamePlay.code ?? {};
    if (!this.mapProxy && MapProxy) this.mapProxy = new MapProxy(this, this.context);
  }

  private _run(handlers: Readonly<Record<string, Handler>>, cmd: string, body: unknown, type?: unknown): void {
    // `hasOwn` keeps a name such as 'toString' from finding an inherited function. The cast checks
    // nothing: handlers that read a field, such as `moveToTask`, need a body.
    if (this.mapProxy && Object.hasOwn(handlers, cmd)) handlers[cmd](this.mapProxy, body as Fields, type);
  }
}
