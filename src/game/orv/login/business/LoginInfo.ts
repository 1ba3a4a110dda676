import { device, host, localStore, onReset } from '#engine';
import type { Int64 } from '#netData';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import { readQuery } from './readQuery';
import { SavedData } from './SavedData';
import type { ServerRecord } from './ServerRecord';

const PREFIX = 'login.';

/** What the game knows of the account, its launch and the chosen server. */
export class LoginInfo {
  // Of the launch address.
  /** All its parameters. */
  static urlVal: Readonly<Record<string, string>>;
  static appKey: string;
  /** The account. */
  static qid: string;
  static account: string;
  static rechargeOSType: number;
  /** When the signature was made. */
  static time: string;
  static sign: string;
  /** For how long the player may play. */
  static verify: number;
  static platform: string;
  /** The channel gets it back on login. */
  static ext: string;
  static test: boolean;
  static clientIP: string;
  static pfSign: string;
  static appID: string;
  static channel: string;
  static sub_channel: string;
  static followed: boolean;
  static showFollow: boolean;
  static showShare: boolean;
  static showFavor: boolean;
  static favorAdded: boolean;
  /** "1" hides some entries. */
  static varsiontype: string;
  static inviter: string | undefined;
  static inviterSid: string | undefined;
  static gameURL: string | undefined;
  static giftID: number;

  // Of the device and its host.
  /** 1 Android, 2 iOS, else 0. */
  static mpf: number;
  /** The servers must be reached securely. */
  static isHttps: boolean;
  /** Of mini-game hosts; "release" in production. */
  static wxEnv: string;
  static ostype: number;
  static imei: string;

  // Of the channel.
  static newAccount: boolean;
  /** The channel's record of the player. */
  static userData: Readonly<Record<string, unknown>>;
  static pfSDK: unknown;
  static channelType: string;

  // Of this login.
  /** No role on the chosen server. */
  static newPlayer: boolean;
  static loginOK: boolean;
  static loginRole: string;
  static loginOnlyID: Int64;
  /** Seconds. */
  static loginRoleCT: number;
  static srvCfg: ServerRecord | null;
  /** Typed in by testers while the server is in maintenance. */
  static debugSrvID: number;
  /** How often the game was started on this device. */
  static openGameCount: number;
  /** The player asked for the server list. */
  static noAutoEnterThisTime: boolean;
  /** Asks the game server to keep a value; set while it can. */
  static sendSave: ((type: number, text: string) => void) | null;
  private static _saveData: SavedData;
  private static _checkParam: string | null;
  private static _clienttype: string;

  /** Everything as before the launch address is read. */
  static reset(): void {
    LoginInfo._parse({});
    Object.assign(LoginInfo, {
      mpf: 0,
      isHttps: false,
      wxEnv: '',
      ostype: 1,
      imei: '',
      newAccount: false,
      userData: {},
      pfSDK: null,
      channelType: '',
      newPlayer: false,
      loginOK: false,
      loginRole: '',
      loginOnlyID: 0,
      loginRoleCT: 0,
      srvCfg: null,
      debugSrvID: 0,
      openGameCount: 0,
      noAutoEnterThisTime: false,
      sendSave: null,
      _saveData: new SavedData(),
      _checkParam: null,
      _clienttype: '',
    });
  }

  /** The system, unless the channel calls it something else. */
  static get clienttype(): string {
    return LoginInfo._clienttype || `${LoginInfo.ostype}`;
  }
  static set clienttype(type: string) {
    LoginInfo._clienttype = type;
  }
  static get sid(): number {
    return LoginInfo.debugSrvID || (LoginInfo.srvCfg?.id ?? 0);
  }
  static get zoneID(): number {
    return LoginInfo.sid;
  }
  static get server(): string {
    return LoginInfo.srvCfg?.server ?? '';
  }
  static get srvName(): string {
    return LoginInfo.srvCfg?.name ?? '';
  }
  static get SrvName(): string {
    return LoginInfo.srvName;
  }
  /** The account as the servers know it: one of another system than the usual is another account. */
  static get qidWithOS(): string {
    return LoginInfo.ostype === 1 ? LoginInfo.qid : `${LoginInfo.qid}_${LoginInfo.ostype}`;
  }
  static get commentURL(): string {
    return `${GameArgs.args.commentURL ?? ''}`;
  }
  /** What the login server checks the account by, unless the channel gives another. */
  static get checkParam(): string {
    const { appID, clienttype, verify, time, qid, ext } = LoginInfo;
    return LoginInfo._checkParam ?? [appID, clienttype, verify, time, qid, ext].join('');
  }
  static set checkParam(text: string) {
    LoginInfo._checkParam = text;
  }

  /** Reads the launch address. */
  static parseInfo(address: string): void {
    const { args } = GameArgs;
    LoginInfo.mpf = device.isAndroid ? 1 : device.isIOS ? 2 : 0;
    LoginInfo.ostype = Number(args.ostype) || 1;
    LoginInfo.appID = `${args.gameid ?? ''}`;
    // Where a channel logs in, the address may have no parameters.
    LoginInfo.isHttps = !!args.wss || (device.isMiniGame ? LoginInfo.wxEnv === 'release' : host.isSecure);
    const query = readQuery(address);
    if (!query) {
      Logger.getMe().fatal('LoginInfo::parseInfo() 获取到的url并未携带参数');
      return;
    }
    LoginInfo._parse(query);
  }

  private static _parse(query: Readonly<Record<string, string>>): void {
    const text = (key: string): string => query[key] ?? '';
    const number = (key: string): number => Math.trunc(Number(query[key])) || 0;
    const flag = (key: string): boolean => query[key] === '1';
    Object.assign(LoginInfo, {
      urlVal: query,
      appKey: text('appKey'),
      qid: text('username'),
      account: text('account'),
      rechargeOSType: number('rechargeOSType'),
      time: text('time'),
      sign: text('sign'),
      verify: number('cm'),
      platform: text('agent'),
      ext: text('ext'),
      test: flag('test'),
      clientIP: text('clientIP'),
      pfSign: text('pfSign'),
      appID: text('gameid') || `${GameArgs.args.gameid ?? ''}`,
      channel: text('channel'),
      sub_channel: text('subchannel') || '0',
      followed: flag('focus'),
      showFollow: flag('showFocus'),
      showShare: flag('showShare'),
      showFavor: flag('showFavor'),
      favorAdded: flag('favorAdded'),
      varsiontype: text('versiontype'),
      inviter: query.inviter,
      inviterSid: query.inviterSid,
      gameURL: query.gameURL,
      giftID: number('giftID'),
    });
  }

  // --- What the device keeps.
  /** Counts the start; calls back when values can be read. Whoever logs in as somebody else has not started anew. */
  static initStorage(ready: () => void): void {
    if (!LoginInfo.openGameCount) LoginInfo._begin();
    ready();
  }

  private static _begin(): void {
    LoginInfo.openGameCount = Number(LoginInfo.getStorage('openGameCount')) + 1;
    LoginInfo.setStorage('openGameCount', `${LoginInfo.openGameCount}`);
    LoginInfo.noAutoEnterThisTime = !!GameArgs.args.noAutoEnter || LoginInfo.getStorage('noAutoEnter') === '1';
    localStore.remove(`${PREFIX}noAutoEnter`);
  }

  static setStorage(key: string, value: string): void {
    localStore.set(PREFIX + key, value);
  }

  static getStorage(key: string): string {
    return localStore.get(PREFIX + key) ?? '';
  }

  /** The next start shows the server list. */
  static noAutoEnterNextLogin(): void {
    LoginInfo.setStorage('noAutoEnter', '1');
  }

  // --- What the game server keeps.
  /** The value that was last stored under a type, or null. */
  static getData(type: number): unknown {
    return LoginInfo._saveData.get(type);
  }

  static changeData(items: readonly { type: number; data: unknown }[], compare = true): void {
    if (LoginInfo._saveData.change(items, compare)) LoginInfo.reqSave();
  }

  /** Before the game server can take it, it waits. */
  static reqSave(): void {
    if (LoginInfo.sendSave) LoginInfo._saveData.save(LoginInfo.sendSave);
  }

  /** The game server can't be reached until the next login. */
  static saveLater(): void {
    LoginInfo.sendSave = null;
    LoginInfo._saveData.saveAgain();
  }

  /** The game server tells what it kept. */
  static takeSaved(type: number, text: string): void {
    LoginInfo._saveData.take(type, text);
  }
}

LoginInfo.reset();
onReset(() => LoginInfo.reset());
