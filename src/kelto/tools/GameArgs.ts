import { device, globalOf, HttpRequest } from '#engine';
import type { LaunchArgs } from './LaunchArgs';

/** The channel's user record and launch query, which decide whether its mini-game runs first. */
interface ChannelState {
  readonly newPlayer: boolean;
  readonly openMiniGame?: number;
  readonly hasQuery: boolean;
}

/** The launch settings of the page. */
export class GameArgs {
  static args: LaunchArgs = {};
  static Lang = 'zh_cn';
  /** The language's number on the server. */
  static srvLangType = 0;
  /** Set by the login state and the channel. */
  static channel: () => ChannelState = () => ({ newPlayer: false, hasQuery: false });

  /** Fills in what the page left out. Runs once, before anything reads the settings. */
  static init(args: LaunchArgs = globalOf('gameArgs') ?? {}): void {
    GameArgs.args = args;
    if (args.isAudit && !args.hx) args.hx = 1;
    GameArgs.Lang = args.lang || 'zh_cn';
    GameArgs.srvLangType = args.srvLangIndex ? args.srvLangIndex.indexOf(GameArgs.Lang) : 0;
    if (device.isIOS) args.astc = 1;
    // Asking the device takes a moment of every start.
    if (args.astc && !device.supportsASTC) args.astc = 0;
    args.state ||= 1;
    if (args.httpTimeout) HttpRequest.timeout = args.httpTimeout;
  }

  /** Whether the channel's mini-game must run before the game. */
  static needRunChnMini(load = false): boolean {
    const { newPlayer, openMiniGame, hasQuery } = GameArgs.channel();
    switch (GameArgs.args.miniGame) {
      case 4:
        return openMiniGame === 1 || (openMiniGame === 2 && newPlayer);
      case 5:
        return (newPlayer || load) && (!!GameArgs.args.isAppeal || !hasQuery);
      case 6:
        return true;
      default:
        return false;
    }
  }

  /** Whether VIP gifts show the way they do on mini-game hosts. */
  static vip2Mini(): boolean {
    return device.isMiniGame;
  }

  static get connectTimeOut(): number {
    return GameArgs.args.connectTimeOut ?? 5000;
  }
  static get needSDKReport(): boolean {
    return !!GameArgs.args.needSDKReport;
  }
  static get sdkRights(): boolean {
    return !!GameArgs.args.sdkRights;
  }

  // Web services, each at the launch argument of its name.
  static get statisticsURL(): string {
    return address('statisticsURL');
  }
  static get errorLogURL(): string {
    return address('errorLogURL');
  }
  /** Server lists and the account's servers. */
  static get urlServerList(): string {
    return address('urlServerList');
  }
  /** What the operators tell before the game. */
  static get urlNotices(): string {
    return address('urlNotices');
  }
  /** Takes the role's name and level. */
  static get urlUpRoleNameLevel(): string {
    return address('urlUpRoleNameLevel');
  }
  /** Takes new roles. */
  static get urlSendRoleInfo(): string {
    return address('urlSendRoleInfo');
  }
  /** Checks the pass for servers in maintenance. */
  static get urlIsConfirm(): string {
    return address('urlIsConfirm');
  }
  static get urlIsVerification(): string {
    return address('urlIsVerification');
  }
  static get urlIsRecharge(): string {
    return address('urlIsRecharge');
  }
  static get cp_pfAPIHost(): string {
    return address('cp_pfAPIHost');
  }
  /** Takes reports about watched advertisements. */
  static get urlAdReport(): string {
    return address('urlAdReport');
  }
  static get gameClubUrl(): string {
    return address('gameClubUrl');
  }
  /** Checks texts for the channel. */
  static get urlGetSpeech(): string {
    return address('urlGetSpeech');
  }
  /** Agreement and privacy texts. */
  static get urlGetGlasa(): string {
    return address('urlGetGlasa');
  }
  /** Takes reports about players. */
  static get urlGetInform(): string {
    return address('urlGetInform');
  }
  static get urlSendMail(): string {
    return address('urlSendMail');
  }
  /** Vouchers. */
  static get urlMoneyTicket(): string {
    return address('urlMoneyTicket');
  }
  static get urlPayCallback(): string {
    return address('urlPayCallback');
  }
  static get urlGetBalance(): string {
    return address('urlGetBalance');
  }
  /** Deletes accounts. */
  static get urlLogoff(): string {
    return address('urlLogoff');
  }
  static get dataReportURL(): string {
    return address('dataReportURL');
  }
  static get testAPIPath(): string {
    return address('testAPIPath');
  }
}

function address(key: string): string {
  const value = GameArgs.args[key];
  return typeof value === 'string' ? value : '';
}
