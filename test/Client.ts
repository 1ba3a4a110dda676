import { enterHost, mainLoop, reportTo, resetEngine, timer } from '#engine';
import type { RealmOptions } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { World } from '#server/game/World';
import { activators } from '#src/game/activators';
import { GamePlay } from '#src/game/GamePlay';
import { CreateRolePanel } from '#src/game/orv/login/view/CreateRolePanel';
import { Messages } from '#src/game/orv/netconnection/codec/Messages';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { TplStore } from '#src/game/resource/pattern/resource/templates/TplStore';
import { useStartScenes } from '#src/game/useStartScenes';
import { gamePlayCode } from '#src/gamePlay/index';
import { Framework } from '#src/kelto/framework/Framework';
import { resetSingles } from '#src/kelto/framework/single';
import { WebGameRuntime } from '#src/kelto/framework/WebGameRuntime';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import { PfApi } from '#src/pf/PfApi';
import { samples } from '../.cache/samples';
import { Device } from './Device';
import { Network } from './Network';
import { readRules } from './node';

/** A Wednesday at noon, in the server's zone. */
const BEGIN = Date.UTC(2025, 0, 1, 4);
const FRAME = 16;
const HOUR = 3_600_000;
/** Of a wait, at most. */
const STEPS = 100;
/** Frames until the main screen must be there. */
const PATIENCE = 2000;

const ARGS = {
  res: '/res/',
  resCfgVer: '1',
  loadUI: 'true',
  skipIS: 'true',
  pf: 'NONE',
  cver: 'LOCAL',
  gameid: '1',
  tz: 8,
  urlVal: '?username=tester&time=1700000000&sign=dev',
  autoEnterBefore: 0,
  urlServerList: '/api/servers',
  urlUpRoleNameLevel: '/api/level',
  urlSendRoleInfo: '/api/created',
  errorLogURL: '/api/errors',
  commentURL: '/api/comments',
  recharge: 'true',
  urlGetBalance: '/api/balance',
  urlPayCallback: '/api/pay',
  urlMoneyTicket: '/api/vouchers',
};

const rules = readRules();
/** Read only, and the same for all stories. */
const KEPT = [Messages, TplStore];
/** All functions are open, no stage is cleared, and there are heroes of every kind. */
const START = { like: 60, level: 200, deeds: {} };
/** Another player than that, and another line. */
export interface Beginning {
  /** What the role begins with. */
  readonly start?: RealmOptions['start'];
  /** When the story begins: ms after 1970. */
  readonly at?: number;
  /** Comes without a role. */
  readonly isNew?: boolean;
  /** False lets events come and go by their calendar. */
  readonly allEvents?: boolean;
  /** The servers open today. */
  readonly opensToday?: boolean;
  /** What the channel offers, besides what plain pages do. */
  readonly channel?: Partial<PfApi>;
  /** Ms that files of this name take. */
  readonly slow?: Readonly<Record<string, number>>;
}

/** What all channels together offer. */
export const EVERY_CHANNEL: Partial<PfApi> = {
  wxApp: true,
  canShare: true,
  canAddFav: true,
  canAddDesk: true,
  canFollow: true,
  canAddSideBar: 1,
  canService: true,
  hasExclusiveGifts: true,
  showAppHome: true,
  showLive: true,
  showBindPhone: true,
  showGameClub: true,
};

/** Who fights, by their places among the heroes: the grown ones are free for whatever a story does with them. */
const TEAM = [0, 2, 3, 4];
/** Events that open by themselves the first time have done so. */
const SEEN = { type: 26, szdata: JSON.stringify({ 174: 1, 1003: 1, 1018: 1, 1042: 1 }) };
const unitOf = (cardonlyid: number, postype: number) => ({ cardonlyid, postype, belongtype: 0, fromonlyid: 0 });

/** The whole client without a page, logged in to a server in memory. */
export class Client {
  /** What went wrong anywhere. */
  readonly faults: string[] = [];
  /** All that was sent, as the client wrote it. */
  readonly sent: { readonly cmd: string; readonly body: unknown }[] = [];
  /** Of a new player, when the game has begun. */
  role!: Role;
  readonly network: Network;
  private readonly _world: World;
  /** Ms that earlier pages have been open. */
  private _before = 0;
  private readonly _channel: Partial<PfApi>;
  private _device = new Device();
  private _wantsRestart = false;

  private constructor({
    allEvents,
    at = BEGIN,
    channel = {},
    isNew = false,
    opensToday,
    slow = {},
    start = START,
  }: Beginning = {}) {
    const tell = (what: string, error?: unknown) =>
      this.faults.push(`${what} ${error instanceof Error ? error.stack : (error ?? '')}`);
    const log = { fault: tell, unknown: () => {} };
    const now = () => Math.floor((at + this._before + timer.now) / 1000);
    this._clear();
    this._channel = channel;
    this._world = new World({ allEvents, opensToday, rules, samples: Object.values(samples), now, start, log });
    this.network = new Network(this._world, slow);
    this._tell = tell;
    if (isNew) return;
    this.role = this._world.realms[0].accounts.create('tester', '守钟人') as Role;
    this.role.updateTeam(0, { infos: TEAM.map((at, postype) => unitOf([...this.role.heroes.keys()][at], postype)) });
    if (start === START) this.role.answer('2.7', SEEN);
  }

  static async start(beginning?: Beginning): Promise<Client> {
    const client = new Client(beginning);
    await client._open();
    client.role ??= client._world.roles[0];
    return client;
  }

  /** Does what the game has asked for: the page begins anew, and servers and device keep what they have. */
  async restart(): Promise<void> {
    if (!this._wantsRestart) throw new Error('The game has not asked for a new start.');
    this._wantsRestart = false;
    this._before += timer.now;
    this.sent.length = 0;
    this._clear();
    await this._open();
    this.role = this._world.roles.find(({ isOnline }) => isOnline)!;
  }

  /** The player goes on at another device, which knows nothing of them. */
  async changeDevice(): Promise<void> {
    this._device = new Device();
    // It has no tables either.
    TplStore.getMe().file = null;
    this._wantsRestart = true;
    await this.restart();
  }

  /** The player stays away for so many midnights, and until that hour. */
  stayAway(midnights: number, hour: number): void {
    this._world.drop();
    for (let day = 0; day < midnights; day++) this._world.skipDay();
    this._world.skip(hour * 3600);
  }

  private _clear(): void {
    resetEngine();
    resetSingles(KEPT);
    Framework.instance = null;
    enterHost(this._device);
  }

  /** Loads the page, and plays it up to the main screen. Who has no role there takes the first name that comes. */
  private async _open(): Promise<void> {
    this.network.connect();
    reportTo(this._tell);
    const logger = Logger.getMe();
    logger.level = 'OFF';
    logger.networkSend = (cmd, _, body) => this.sent.push({ cmd, body });
    GameArgs.init({ ...ARGS });
    Time.SERVER_TIMEZONE = 8;
    useStartScenes();
    GamePlay.load = async () => gamePlayCode;
    await PfApi.initPfInfo();
    const pf = PfApi.getMe();
    const login = pf.initSdkNLogin;
    pf.initSdkNLogin = (address, go) =>
      login.call(pf, address, (param) => {
        Object.assign(pf, this._channel);
        go(param);
      });
    PfApi.getMe().reloadGame = () => {
      this._wantsRestart = true;
    };
    Framework.getMe(WebGameRuntime).initializeFramework({ logger, activators });
    for (let i = 0; !this._isReady; i++) {
      if (i > PATIENCE) throw new Error(`The main screen never shows. ${this.faults.join('\n')}`);
      this.step();
      if (CreateRolePanel.getMe().isWaiting) CreateRolePanel.getMe().autoCreateRole();
      // What was promised comes now.
      await null;
    }
    this.wait(2000);
  }

  /** One frame, with all that the network brings before and after it. */
  step(ms = FRAME): void {
    this._world.tick();
    this.network.deliver();
    mainLoop.step(ms);
    this.network.deliver();
  }

  /** Long times pass in few steps: hours and days in about one an hour. */
  wait(ms: number): void {
    const steps = ms < HOUR ? STEPS : Math.min(STEPS, Math.max(24, ms / HOUR));
    const step = Math.max(FRAME, ms / steps);
    for (let passed = 0; passed < ms; passed += step) this.step(Math.min(step, ms - passed));
    // The server tells of the hour that it is now.
    if (ms >= HOUR) this.step();
  }

  private readonly _tell: (what: string, error?: unknown) => void;

  private get _isReady(): boolean {
    return this.sent.some(({ cmd }) => cmd === '2.5');
  }
}
