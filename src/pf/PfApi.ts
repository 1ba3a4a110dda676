import type { PackageProgress } from '#engine';
import { device, host, localStore, onReset, report, stage } from '#engine';
import { NaxAPI } from '../game/orv/bootstrap/NaxAPI';
import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { PlatForm } from '../game/orv/login/business/PlatForm';
import type { PlatToken } from '../game/orv/login/business/PlatToken';
import { readQuery } from '../game/orv/login/business/readQuery';
import type { ServerRecord } from '../game/orv/login/business/ServerRecord';
import { EventBridge } from '../game/orv/render/sysTools/utils/EventBridge';
import { getLocalText } from '../game/orv/render/sysTools/utils/localText';
import { Global } from '../kelto/framework/Global';
import { GameArgs } from '../kelto/tools/GameArgs';
import { Logger } from '../kelto/tools/log/Logger';
import { SimAPI } from '../simAPI/SimAPI';
import type { AdAnswer, GameSide, ShareCard, TakesTemplates } from './GameSide';
import { beforeTheGame } from './GameSide';
import type { Answer, Goods, HostSettings, Place, Recorder } from './hostTypes';
import { openPayment } from './openPayment';
import { orderFailed } from './orderFailed';
import { placeOrder } from './placeOrder';
import { readReply } from './readReply';

type Done = () => void;

const YUAN = 410; // &0&元
/** The code of an order that is paid on a page. */
export const PAYMENT_PAGE = 300;

/** The publishing channel and the host that the game runs in. This one has no channel: a plain page. */
export class PfApi {
  private static _ins: PfApi | null = null;
  static _masterId = Number.NaN;
  /** Pays with test money, where the launch arguments name its service. */
  static testPay: ((goods: Goods, exts: string) => void) | null = null;
  static game: GameSide = beforeTheGame;

  // --- What the channel and its host offer
  canShare = false;
  canAddFav = false;
  canAddDesk = false;
  canFollow = false;
  /** 1 when the host has a sidebar with the game in it. */
  canAddSideBar: 0 | 1 = 0;
  /** The entry goes with its reward. */
  followDisAfterRwd = false;
  canService = false;
  canClearCache = false;
  /** The game runs in a mini-game host. */
  wxApp = false;
  /** It sells packs that no other host has. */
  readonly hasExclusiveGifts: boolean = false;
  showAppHome = false;
  showLogout = false;
  showSwitchAccount = true;
  showLogin = false;
  showLive = false;
  showBindPhone = false;
  showGameClub = false;

  /** The shortcut's reward was taken. */
  desRewardkGot = false;
  protected _sidebar = false;
  protected _deskAdded = false;
  protected _canPay = !GameArgs.args.hidePay;
  protected _canSwitchVersion = false;
  /** From where in the host the player came. */
  protected _scene: unknown = 0;
  protected _query: Readonly<Record<string, string>> = {};
  protected _getSettingNum = 0;
  protected _getSettingInfo: HostSettings | null = null;
  /** When the channel's login began; 0 where nobody counts it. */
  protected _startPlayTime = 0;
  protected _sdkReady = false;
  protected _tryNum = 0;
  protected readonly _maxTryNum: number = 3;
  protected _urlVal = '';
  protected _loginFun: ((checkParam?: string) => void) | null = null;
  /** Orders go to the channel's own service, which knows the game rather than the device. */
  protected readonly _ordersByGame: boolean = false;

  constructor() {
    this.initAdpter();
  }

  /** The one adapter. The launch arguments must be known before. */
  static getMe(): PfApi {
    PfApi._ins ??= new PfApi();
    return PfApi._ins;
  }

  /** Tells the channel of the player. Whatever its software makes of that, the game goes on. */
  static tell(say: (channel: PfApi) => void): void {
    try {
      say(PfApi.getMe());
    } catch (error) {
      report('The channel did not take a report', error);
    }
  }

  static reset(): void {
    PfApi._ins = null;
    PfApi._masterId = Number.NaN;
    PfApi.testPay = null;
    PfApi.game = beforeTheGame;
  }

  /** Takes the launch arguments into the login state. `find` loads the adapter that they ask for. */
  static async initPfInfo(find?: (platform: string, version: string) => (() => Promise<PfApi>) | null): Promise<void> {
    PlatForm.curPF = GameArgs.args.pf ?? 'NONE';
    const load = find?.(PlatForm.curPF, Global.CVER);
    PfApi._ins = load ? await load() : new PfApi();
    const me = PfApi._ins;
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
    if (Global.CVER === 'Gurn_MINIGAME_TEST') PfApi.getMe().wxApp = true;
  }

  /** Runs inside the constructor, before an adapter's fields have their values: finds out what the host can do. */
  protected initAdpter(): void {}

  // --- Login
  /** The game begins; players can ask for the channel's login once more. */
  beginLogin(address: string, loginFun: (checkParam?: string) => void): void {
    Object.assign(this, { _urlVal: address, _loginFun: loginFun });
    this.initSdkNLogin(address, loginFun);
  }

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
    Object.assign(this, { showBindPhone: false, canFollow: false, canShare: false, canAddFav: false });
    PfApi.parseInfo(address);
    loginFun();
  }

  /** The player asks for it after a logout. */
  loginAgain(): void {
    if (this._loginFun) this.initSdkNLogin(this._urlVal, this._loginFun);
  }

  /** The game begins to load. */
  beginPreload(): void {}

  /** Starts the channel's software; here there is none to wait for. */
  init(): void {
    this._sdkReady = true;
  }

  /** Before the account goes to the login server: what it is called there, if the channel says otherwise. */
  tokenLogin(): Pick<PlatToken, 'username' | 'szAccount'> {
    return {};
  }
  sdkLogOut(): void {}
  sdkExit(): void {
    this.reloadGame();
  }
  go2AppHome(): void {}

  reloadGame(): void {
    host.reload();
  }

  /** The server has sent the player away, who wants to come in again. */
  enterAgain(): void {
    this.reloadGame();
  }

  /** A new version of the game on the host. */
  checkUpdateGame(): void {}

  // --- What the settings offer
  /** Whether players may go to another server. */
  isCanToggleSer(): boolean {
    return true;
  }
  sdkSwitchAccount(): void {
    this.reloadGame();
  }
  /** Whether the host can send messages that players subscribe to. */
  get showSub(): boolean {
    return false;
  }
  copyStr(text: string): void {
    host.copy(text).then((isThere) => PfApi.game.copied(isThere));
  }

  // --- Reports to the channel
  /** The login state has the new name already. */
  sendChangeName(_oldName: string): void {}
  sendSelectSvr(): void {
    NaxAPI.sendSelectSrv();
  }
  onRoleSelected(_role: object): void {}
  sendCreateRole(_name: string, _id: number | string, _created: number): void {
    NaxAPI.sendCreateRole();
  }
  onInfoGameServerEntered(): void {
    NaxAPI.sendEnterMap();
  }
  onINFO_GAME_SERVER_ENTERED(): void {}
  onPLAYER_LEVEL_CHANGE(): void {}
  /** The role has come in, or risen a level. */
  sendRoleInfo(): void {}
  sendLevelChange(): void {}
  sendLogout(): void {}
  submitEvent2Pf(_event: string): void {}
  sendTutorialFinish(): void {}
  /** The hunt goes on; this is how far it was before. */
  onAdventureInfoChanged(_before: object): void {}
  showNativeLog(_text: string): void {}

  // --- Sharing
  /** Whom links to the game name, and the words for it. */
  get shareArgs(): string {
    return `masterId=${LoginInfo.loginOnlyID}`;
  }
  /** By the host's own window: false where it has none. `done` hears how it went, where the host tells. */
  shareGame(_card: ShareCard | null = null, _query = this.shareArgs, _done?: Answer): boolean {
    return NaxAPI.sendShare();
  }
  /** What the host's own menu shares. */
  offerInMenu(_card: ShareCard): void {}
  /** Which of its pictures a button for sharing takes; none where the host has no window for it. */
  get shareWay(): 'wx' | 'tt' | null {
    return null;
  }

  /** Records the screen; null where the host can't. */
  get recorder(): Recorder | null {
    return null;
  }
  shareVideo(_path: string, done: Answer): void {
    done({ code: 1 });
  }
  /** Another mini-game of the channel. */
  openOtherGame(_game: string, _page: string): void {}
  previewPicture(_address: string): void {}

  // --- Desktop, sidebar and settings of the host
  get deskAdded(): boolean {
    return this._deskAdded;
  }
  /** True when the host was asked to put the game there. */
  add2Desktop(): boolean {
    return false;
  }
  /** The player has come from the host's sidebar. */
  get sideBarAdded(): boolean {
    return this._sidebar;
  }
  navigateToScene(_scene = 'sidebar'): void {}

  /** What the player allows the game. */
  getSetting(answer: Answer<HostSettings>, _withSubscriptions = false): void {
    answer({ code: 1 });
  }
  /** Asks the player to allow something in the host's settings. */
  navigateToSetting(_title: string, done?: Answer): void {
    done?.({ code: 1 });
  }
  getPrivacySetting(answer: Answer<{ needAuthorization?: boolean }>): void {
    answer({ code: 1 });
  }
  requirePrivacyAuthorize(answer: Answer): void {
    answer({ code: 1 });
  }

  // --- Messages that players subscribe to
  /** `over` runs when the host has done its part. */
  reqSubscribe(_templates: readonly string[], _accepted: TakesTemplates, over?: Done): void {
    over?.();
  }
  requestSubscribeSystemMessage(_done: Done): void {}

  // --- The host's pages about the game
  /** The host's button lies over ours. */
  get gameClubButton(): object | null {
    return null;
  }
  initGameClubButton(_place: Place): void {}
  destroyGameClubButton(): void {}
  /** The host can tell what players do there. */
  get isEnoughLowestSDKVersion(): boolean {
    return false;
  }
  getGameClubData(answer: Answer<object>): void {
    answer({ code: 1 });
  }

  /** The host's data is sealed: the operators' service opens it. */
  gameClubActiveSend(sealed: object | null): void {
    if (!sealed || !this.wxApp) {
      Logger.getMe().error('activeSend is error');
      return;
    }
    PfApi.game.clubDataAllowed();
    const { signature, encryptedData, iv, cloudID } = sealed as Readonly<Record<string, unknown>>;
    const { qid, loginOnlyID, appID } = LoginInfo;
    const body = { signature, encryptedData, iv, cloudID, cp_uid: qid, onlyid: loginOnlyID, appID };
    if (GameArgs.gameClubUrl)
      SimAPI.POST(GameArgs.gameClubUrl, JSON.stringify(body), null, null, { responseType: 'text' });
    else Logger.getMe().warn('url is null');
  }

  /** Whether the channel has a shop of its own now: 200, or 404. */
  isPfStoreAv(answer: (reply: { readonly status: 200 | 404 }) => void): void {
    answer({ status: 404 });
  }
  showPFStore(): void {}
  /** The channel's service for players who pay much. */
  showSvipPrivilege(): void {}

  // --- Phone numbers
  getPhoneVeriCode(_phone: string, answer: (ok: boolean, code: number | string) => void): void {
    answer(false, '');
  }
  veriPhone(_phone: string, _code: string, answer: (ok: boolean, code: number | string) => void): void {
    answer(false, '');
  }
  checkPhoneVerified(answer: (verified: boolean, phone: string) => void): void {
    answer(false, '');
  }

  // --- Advertisements
  /** Whether players can watch advertisements for a reward. */
  get supportAd(): boolean {
    return false;
  }
  /** Whether those of the game's table can play. */
  get playsAds(): boolean {
    return this.supportAd;
  }
  /** Whether the channel has a video for one of the table's. */
  canPlayAd(_adId: number): boolean {
    return this.playsAds;
  }
  /** Plays one at a place of the game; the answer comes once, and only when it was watched to its end. */
  showAd(_position: number, _reward: string, _answer: (watched: boolean) => void, _count = 1): void {}
  /** Whether rewards for watching are on offer: who need not watch has them on every channel. */
  get offersAds(): boolean {
    return this.supportAd || PfApi.game.hasAdPrivilege;
  }
  /** `showAd` for those who must watch; the others have the answer at once. */
  earnByAd(position: number, reward: string, answer: (watched: boolean) => void): void {
    if (PfApi.game.hasAdPrivilege) answer(true);
    else this.showAd(position, reward, answer);
  }
  /** Reports to the operators that one begins (step 0), and how it ended (step 1, with 0 for watched). */
  submitAd(adID: string, step: number, ret: number): void {
    const { loginOnlyID, sid } = LoginInfo;
    const body = JSON.stringify({ roleID: `${loginOnlyID}`, sid, adID, step, ret });
    if (GameArgs.urlAdReport) SimAPI.POST(GameArgs.urlAdReport, body, null, null, { responseType: 'text' });
  }
  /** Plays one of the table's. Without a video the outcome is what the player's privilege says. */
  playAD(adId: number, subId = 0, answer?: AdAnswer): void {
    PfApi.game.adPlayed({ adId, subId, ret: PfApi.game.hasAdPrivilege }, answer);
  }

  // --- Money
  /** Whether players can pay here. */
  canPay(_asksToPay = false): boolean {
    return this._canPay;
  }
  /** Asks the channel anew whether they can. */
  updateCanPay(): void {}
  protected _allowPay(can: boolean): void {
    this._canPay = can;
    EventBridge.getMe().emit('canPayChange');
  }

  /** The channel sells plain recharges alone. */
  get isPureRecharge(): boolean {
    return false;
  }

  /** Sells a row of the recharge table. What was bought comes from the game server. Channels have payments of their own: test money is for plain pages. */
  checkRecharge(goods: Goods, exts = ''): void {
    const isPlainPage = Object.getPrototypeOf(this) === PfApi.prototype;
    if (isPlainPage && PfApi.testPay && GameArgs.urlPayCallback && this.canPay(true)) PfApi.testPay(goods, exts);
    else this.rechargeReq(goods, exts);
  }

  /** Asks for an order, which the channel's payment then gets. */
  rechargeReq(goods: Goods, exts = ''): void {
    if (!this.canPay(true)) return;
    if (GameArgs.args.payRoute) PfApi.game.pay(goods, exts);
    else
      placeOrder(goods, exts, {
        isByGame: this._ordersByGame,
        extsOf: (said) => this._orderExts(said),
        placed: (reply) => {
          this.processSDKRecharge(reply);
          this.queryPFMoney();
          this.updatePFMoney();
        },
      });
  }

  /** The last word on what an order says. */
  protected _orderExts(exts: string): string {
    return exts;
  }

  /** Hands the order to the channel's payment. Without software of the channel, only a page can take the money: one of its own, or the one around ours. */
  processSDKRecharge(reply: string): void {
    const order = this._readOrder(reply);
    if (!order) return;
    if (order.code === PAYMENT_PAGE) openPayment(`${order.data}`, PfApi.game);
    else if (!('money' in order && NaxAPI.sendRecharge(order))) orderFailed();
  }
  /** Null for what is no order, which the player reads. */
  protected _readOrder(reply: string): Readonly<Record<string, unknown>> | null {
    const order = this.parseJsonRet(reply);
    if (order && typeof order === 'object') return order;
    orderFailed();
    return null;
  }
  /** The channel's own money, after each order. */
  queryPFMoney(): void {}
  updatePFMoney(): void {}

  parseJsonRet(text: string): Readonly<Record<string, unknown>> | null {
    return readReply(text);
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

  /** The role and its level go before what the game says of the order. */
  protected _namedExts(exts: string): string {
    return `${LoginInfo.loginOnlyID}|${PfApi.game.played.level}|${exts}`;
  }

  // --- Versions of the game
  get canSwitchVersion(): boolean {
    return this._canSwitchVersion;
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

  /** Whether the channel leads to other games. */
  showChangePlatForm(answer: (visible: boolean) => void): void {
    answer(false);
  }

  /** Whether players may move to another server by themselves. */
  checkShowSrvTrans(answer: (show: boolean) => void): void {
    answer(false);
  }
  showSrvTrans(): void {}

  /**
   * Whether others may read the text, the text to use, and whether only its writer may see it; a plain page lets all pass.
   * `type` 1 is a line of the chat, 2 a role's name; `about` says more of it. `failed` runs when nobody can tell.
   */
  checkContentSensitive(
    text: string,
    answer: (isSensitive: boolean, text: string, isForSelf?: boolean) => void,
    _type = 0,
    _about: object = {},
    _failed: () => void = () => {},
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
    name: string,
    done: Done,
    failed: (error: unknown) => void = () => {},
    progress: (state: PackageProgress) => void = () => {},
  ): void {
    host.loadPackage(name, progress).then(() => done(), failed);
  }
  clearCache(done: (success: boolean, error: string) => void): void {
    done(true, '');
  }

  // --- Customer service and legal texts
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
    if (urlTapRights) host.open(urlTapRights);
  }
}

onReset(() => PfApi.reset());
