import { device, HttpRequest, hostPage, localStore, onReset, stage } from '#engine';
import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { PlatForm } from '../game/orv/login/business/PlatForm';
import { readQuery } from '../game/orv/login/business/readQuery';
import type { ServerRecord } from '../game/orv/login/business/ServerRecord';
import { getLocalText } from '../game/orv/render/sysTools/utils/localText';
import { Global } from '../kelto/framework/Global';
import { GameArgs } from '../kelto/tools/GameArgs';
import { Logger } from '../kelto/tools/log/Logger';

type Done = () => void;
/** A row of the recharge table. */
type Goods = { readonly id: number };

const YUAN = 410;

export interface PackageProgress {
  readonly progress: number;
  readonly totalBytesWritten: number;
  readonly totalBytesExpectedToWrite: number;
}

/** The publishing channel and the host that the game runs in. This one has no channel: a plain page. */
export class PfApi {
  private static _ins: PfApi | null = null;
  static _masterId = Number.NaN;
  /** Pays with test money, where the launch arguments name its service. */
  static testPay: ((goods: Goods, exts: string) => void) | null = null;
  /** The game runs in a mini-game host. */
  wxApp = false;
  protected _query: Readonly<Record<string, string>> = {};
  protected _sdkReady = false;
  protected _tryNum = 0;
  protected readonly _maxTryNum: number = 3;
  protected _urlVal = '';
  protected _loginFun: ((checkParam?: string) => void) | null = null;

  /** The one adapter. The launch arguments must be known before. */
  static getMe(): PfApi {
    PfApi._ins ??= new PfApi();
    return PfApi._ins;
  }

  static reset(): void {
    PfApi._ins = null;
    PfApi._masterId = Number.NaN;
    PfApi.testPay = null;
  }

  /** Takes the launch arguments into the login state. */
  static initPfInfo(): void {
    PlatForm.curPF = GameArgs.args.pf ?? 'NONE';
    const me = PfApi.getMe();
    LoginInfo.wxEnv = me.wxEnv;
    LoginInfo.parseInfo(Global.URL_VAL);
    GameArgs.channel = () => ({
      newPlayer: LoginInfo.newPlayer,
      openMiniGame: Number(LoginInfo.userData.openMiniGame) || 0,
      hasQuery: Object.keys(me.query).length > 0,
    });
  }

  /** The launch address can carry pairs of its own: "query=masterId:5_newPlayer:1". */
  static parseInfo(address: string): void {
    const pairs = (readQuery(address)?.query ?? '').split('_').map((pair) => pair.split(':'));
    const values = Object.fromEntries(pairs.map(([key, value = '']) => [key, value]));
    PfApi._masterId = Number.parseInt(values.masterId, 10);
    LoginInfo.newPlayer = Number.parseInt(values.newPlayer, 10) > 0;
  }

  // --- Login
  /** Logs in to the channel; `loginFun` goes on with the game's own login. */
  initSdkNLogin(address: string, loginFun: (checkParam?: string) => void): void {
    this._urlVal = address;
    this._loginFun = loginFun;
    this._tryNum++;
    if (!this._sdkReady) {
      this.init();
      if (this._tryNum >= this._maxTryNum) Logger.getMe().warn('sdk尚未初始化完成无法登录', this);
      if (this._sdkReady) this.initSdkNLogin(address, loginFun);
      return;
    }
    LoginInfo.imei = LoginInfo.qid;
    PfApi.parseInfo(address);
    loginFun();
  }

  /** The player asks for it after a logout. */
  loginAgain(): void {
    if (this._loginFun) this.initSdkNLogin(this._urlVal, this._loginFun);
  }

  /** Starts the channel's software; here there is none to wait for. */
  init(): void {
    this._sdkReady = true;
  }

  /** Before the account goes to the login server. */
  tokenLogin(): void {}
  sdkLogOut(): void {}
  sdkExit(): void {
    this.reloadGame();
  }
  go2AppHome(): void {}

  reloadGame(): void {
    if (globalThis.document) globalThis.location.reload();
  }

  /** The server has sent the player away, who wants to come in again. */
  enterAgain(): void {
    this.reloadGame();
  }

  // --- What the settings offer
  /** Whether players may go to another server. */
  isCanToggleSer(): boolean {
    return true;
  }
  get showSwitchAccount(): boolean {
    return !!GameArgs.args.showSwitchAccount;
  }
  sdkSwitchAccount(): void {
    this.reloadGame();
  }
  /** Whether the host can send messages that players subscribe to. */
  get showSub(): boolean {
    return false;
  }
  copyStr(text: string): void {
    globalThis.navigator?.clipboard?.writeText(text).catch(() => {});
  }

  // --- Reports to the channel
  /** The login state has the new name already. */
  sendChangeName(_oldName: string): void {}
  sendSelectSvr(): void {}
  onRoleSelected(_role: object): void {}
  sendCreateRole(_name: string, _id: number | string, _created: number): void {}
  onInfoGameServerEntered(): void {}
  onINFO_GAME_SERVER_ENTERED(): void {}
  onPLAYER_LEVEL_CHANGE(): void {}
  /** The role has come in, or risen a level. */
  sendRoleInfo(): void {}
  sendLevelChange(): void {}
  submitEvent2Pf(_event: string): void {}
  sendTutorialFinish(): void {}
  /** The hunt goes on; this is how far it was before. */
  onAdventureInfoChanged(_before: object): void {}
  showNativeLog(_text: string): void {}

  /** The channel sells plain recharges alone. */
  get isPureRecharge(): boolean {
    return false;
  }

  /** Whether players can watch advertisements for a reward. */
  get supportAd(): boolean {
    return false;
  }
  /** Plays one; the answer says whether it was watched. */
  showAd(_position: number, _reward: string, answer: (watched: boolean) => void): void {
    answer(false);
  }

  // --- Money
  /** Whether players can pay here. */
  canPay(_asksToPay = false): boolean {
    return !GameArgs.args.hidePay;
  }

  /** Sells a row of the recharge table. What was bought comes from the game server. */
  checkRecharge(goods: Goods, exts = ''): void {
    if (PfApi.testPay && GameArgs.urlPayCallback) PfApi.testPay(goods, exts);
    else this.rechargeReq(goods, exts);
  }

  /** Asks for an order, which the channel's payment then gets. */
  rechargeReq(goods: Goods, exts = ''): void {
    if (this.canPay(true)) this._order(goods, exts, true);
  }

  /** Hands the order to the channel's payment; a plain page has none. */
  processSDKRecharge(_order: string): void {}
  /** The channel's own money, after each order. */
  queryPFMoney(): void {}
  updatePFMoney(): void {}

  parseJsonRet(text: string): Readonly<Record<string, unknown>> | null {
    try {
      return JSON.parse(text);
    } catch {
      return null;
    }
  }

  /** Which of its looks a price takes: "tt" or "tong". */
  priceStyle(): string {
    return 'tong';
  }
  /** The picture that stands for the unit; '' writes the unit. */
  priceIcon(): string {
    return '';
  }
  /** The same text with the channel's own unit. */
  changePriceUnit(text: string, _alone = true): string {
    return text;
  }
  /** A price in yuan, in the channel's words. */
  rmb2PFMoneyDesc(yuan: number, _alone = true): string {
    return getLocalText(YUAN, [yuan]);
  }
  /** An amount in yuan, counted in the channel's money. */
  exchangeRate(yuan: number): number {
    return yuan;
  }

  private _order(goods: Goods, exts: string, mayChoose: boolean): void {
    const { qid, zoneID, SrvName, loginRole, mpf, imei, clientIP } = LoginInfo;
    const order = {
      ...{ goodsid: goods.id, accountid: qid, zoneid: zoneID, zonename: SrvName, rolenameinfo: loginRole },
      ...{ mpf, imei, payIP: clientIP, exts },
    };
    const url = `${GameArgs.cp_pfAPIHost}/rechargeapi/is_recharge${Global.CVER}.php`;
    const answered = (reply: unknown): void => {
      const { code, data } = this.parseJsonRet(`${reply}`) ?? {};
      // Several ways to pay: the channel asks by itself. A single one is taken, once.
      if (code === 200 && Array.isArray(data) && data.length) {
        if (data.length === 1 && mayChoose) this._order(goods, `${exts}|${data[0].payTypeID}`, false);
        return;
      }
      this.processSDKRecharge(`${reply}`);
      this.queryPFMoney();
      this.updatePFMoney();
    };
    // Never tried again by itself: each try is an order.
    const request = new HttpRequest();
    request.once('complete', this, answered);
    request.once('error', this, () => hostPage.alert('充值请求失败'));
    request.send(url, JSON.stringify(order), 'post');
  }

  // --- Versions of the game
  get canSwitchVersion(): boolean {
    return false;
  }
  getVersionType(): number {
    return Number(localStore.get('versionType')) || 0;
  }
  setVersionType(type: number): void {
    if (this.canSwitchVersion) localStore.set('versionType', `${type}`);
  }
  /** Whether the player may enter this server now. */
  switchVersion(_server: ServerRecord, done: (enter: boolean) => void): void {
    done(true);
  }

  /** Whether players may move to another server by themselves. */
  checkShowSrvTrans(answer: (show: boolean) => void): void {
    answer(false);
  }
  showSrvTrans(): void {}

  /**
   * Whether others may read the text, the text to use, and whether only its writer may see it; a plain page lets all pass.
   * `type` 1 is a line of the chat, 2 a role's name; `about` says more of it.
   */
  checkContentSensitive(
    text: string,
    answer: (isSensitive: boolean, text: string, isForSelf?: boolean) => void,
    _type = 0,
    _about: object = {},
  ): void {
    answer(false, text);
  }

  // --- The host
  /** Of the boss that a shared link asks to help against; '' without one. */
  static get assistBossOnlyid(): string {
    return PfApi.getMe().query.cavesOnlyid ?? '';
  }
  getChannelType(): string {
    return LoginInfo.channelType;
  }
  get query(): Readonly<Record<string, string>> {
    return this._query;
  }
  /** "release" in production. */
  get wxEnv(): string {
    return '';
  }
  get devicePixelRatio(): number {
    return stage.pixelRatio;
  }
  get pfName(): string {
    return device.isNativeApp ? 'app' : 'web';
  }
  loadSubpack(
    _name: string,
    done: Done,
    _failed?: (error: unknown) => void,
    _progress?: (state: PackageProgress) => void,
  ): void {
    done();
  }
  get canClearCache(): boolean {
    return false;
  }
  clearCache(done: (success: boolean, error: string) => void): void {
    done(true, '');
  }

  // --- Customer service and legal texts
  get canService(): boolean {
    return false;
  }
  get canCreateServiceBtn(): boolean {
    return false;
  }
  /** In page pixels. */
  createServiceBtn(_place: { x: number; y: number; w: number; h: number }): void {}
  reServiceBtnVis(_visible: boolean): void {}
  navi2Service(): void {}
  /** Addresses of the channel's own documents. */
  get rightsInfo(): { readonly service_url: string; readonly privary_url: string } | null {
    return null;
  }
  onRightsClick(): void {
    const { urlTapRights } = GameArgs.args;
    if (urlTapRights) hostPage.open(urlTapRights);
  }
}

onReset(() => PfApi.reset());
