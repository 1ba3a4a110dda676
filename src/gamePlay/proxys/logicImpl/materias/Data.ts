import { timer } from '#engine';
import type { Int64 } from '#netData';
import { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import type { VIPTpl } from '../../renderImpl/sysImple/Managers/vip/VIPTpl';
import { ClassType } from '../types/ClassType';
import { Bag } from './Bag';
import { Container } from './Container';
import type { Cret } from './Cret';
import type { CretFeature } from './CretValues';
import type { GameMap } from './GameMap';
import type { DroppedItem, SimpleCret } from './MapUnits';
import { Record } from './Record';
import type { RoleControl } from './Role';
import { Role } from './Role';
import { Wealth } from './Wealth';

const DAY = 86_400_000;

/** All that the server has told about the player. */
export class Data extends Record<{ map: GameMap; vipTpl: VIPTpl | null }> {
  readonly mainRole = new Role();
  /** The one on the map that the player steers. */
  operRole: (Role & { readonly ai: RoleControl }) | null = null;
  /** By class: each wears gear of its own. The main role wears what is made for all. */
  readonly classes: { [id: number]: Role } = { [ClassType.ALL]: this.mainRole };
  // On the map, by the ids that they have there.
  readonly crets: { [tmpId: number]: Cret } = {};
  readonly simpleCrets: { [tmpId: number]: SimpleCret } = {};
  readonly dropItems: { [tmpId: number]: DroppedItem } = {};

  readonly bag = new Bag();
  readonly vault = new Container();
  readonly treasure = new Container();
  readonly wealth = new Wealth();

  PlatForm = { platform: 0, zoneid: 0 };
  OnlyId: Int64 = 0;
  /** 0 or less: the next name costs nothing. */
  RenameTime = 0;
  /** How many heroes there is room for. */
  BagSize = 0;
  /** How often the player has bought more. */
  BagBuyTime = 0;
  worldLev = 0;
  /** How old the role is, in whole days. */
  CreateRole = 0;
  /** When the server opened. */
  openSrvSec = 0;
  /** When the server began, on the clock of our frames. */
  private _srvBegin = 0;

  get map(): GameMap | null {
    return this.v('map') ?? null;
  }
  /** What the VIP level gives. */
  get vipTpl(): VIPTpl | null {
    return this.v('vipTpl') ?? null;
  }

  /** Ms that the server has run. It goes on by itself. */
  get srvRunMiniSec(): number {
    return Math.floor(timer.now - this._srvBegin);
  }
  set srvRunMiniSec(ms: number) {
    this._srvBegin = timer.now - ms;
  }

  /** The server's clock. It goes on by itself. */
  get srvSysSec(): number {
    return Math.floor(Time.nowMs / 1000);
  }
  set srvSysSec(seconds: number) {
    Time.sync(seconds * 1000);
  }
  get srvSysMS(): number {
    return Time.nowMs;
  }

  /** 1 on the day when the server opened, 0 until it has told. */
  get openSrvDay(): number {
    if (!this.openSrvSec) return 0;
    const opened = new ServerDate(this.openSrvSec * 1000).startOfDay();
    return Math.floor((Time.nowMs - opened.ms) / DAY) + 1;
  }

  /** Names the server's day, for what is done once a day. */
  get curTimeMD(): string {
    const { month, date } = Time.now;
    return `${month + 1}-${date}`;
  }

  /** Of a creature on the map: by its id there, or by who it is. */
  isMyRole(cret: number | CretFeature): boolean {
    if (typeof cret === 'number') return Object.values(this.classes).some(({ tmpID }) => tmpID === cret);
    return cret.i64OnlyId !== undefined && `${cret.i64OnlyId}` === `${this.OnlyId}`;
  }
}
