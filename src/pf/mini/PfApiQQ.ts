import { device, HttpRequest, localStore, reliable } from '#engine';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { EventBridge } from '../../game/orv/render/sysTools/utils/EventBridge';
import { TimerServer } from '../../game/orv/render/sysTools/utils/timer/TimerServer';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { Logger } from '../../kelto/tools/log/Logger';
import { callSoftware } from '../callSoftware';
import { hibVerify } from '../hibVerify';
import { loginAnswer } from '../loginAnswer';
import { notLoggedIn } from '../notLoggedIn';
import { orderFailed } from '../orderFailed';
import { PfApi } from '../PfApi';
import type { Launch } from './MiniHost';
import type { Account } from './MiniPf';
import { MiniPf } from './MiniPf';

interface Ask {
  readonly success?: (answer: { readonly status?: number; readonly data?: Account }) => void;
  readonly fail?: (error: unknown) => void;
}
type Call = (request: Account & Ask) => void;

const OK = 200;
const ENTERED = 3;
/** Letters of a payment code that the player sees. */
const SHOWN = 10;

/** The Hib channel's QQ mini-game. */
export class PfApiQQ extends MiniPf {
  override readonly hasExclusiveGifts = true;
  /** Advertisements by their places in the game. */
  private _adID: readonly string[] | null = null;

  constructor() {
    super('qq', 'KestraSDK');
    HttpRequest.encodesUrl = true;
  }

  override get pfName(): string {
    return 'Hib_QQ';
  }

  private _call(name: string, request: Account & Ask): void {
    const call = reliable(LoginInfo.pfSDK as Readonly<Record<string, Call>> | null)[name];
    if (call) call({ fail: (error: unknown) => Logger.getMe().warn(`${name}: ${JSON.stringify(error)}`), ...request });
    else request.fail?.(`${name} is not exist`);
  }

  protected override _shown({ scene, query }: Launch): void {
    this._scene = scene;
    this._query = query ?? {};
    EventBridge.getMe().emit('sceneChange');
  }

  // --- Login
  override initSdkNLogin(address: string, loginFun: () => void): void {
    this.checkUpdateGame();
    this._allowPay(!(device.isIOS && GameArgs.args.hidePay));
    const again = () => this.initSdkNLogin(address, loginFun);
    const answered = loginAnswer(
      (account: Account | null) => (account ? hibVerify(account, loginFun) : notLoggedIn(again)),
      again,
    );
    const fail = () => answered(null);
    this._call('init', {
      gameid: LoginInfo.appID,
      success: ({ status }) => {
        if (status !== OK) return fail();
        this._probe('addDesktopIcon', (has) => (this.canAddDesk = has));
        this._probe('setShare', (has) => (this.canShare = has));
        this._call('login', { success: ({ data = {} }) => answered(data), fail });
      },
      fail,
    });
  }

  private _probe(name: string, found: (has: boolean) => void): void {
    this._call('isSupported', { name, success: () => found(true), fail: () => found(false) });
  }

  override add2Desktop(): boolean {
    this._call('addDesktopIcon', {
      success: () => {
        this._deskAdded = true;
        EventBridge.getMe().emit('sceneChange');
      },
    });
    return this.canAddDesk;
  }

  /** The host marks the game in the list of recent ones. */
  addColorSign(): void {
    if (this.wx.getSystemInfoSync?.()?.AppPlatform !== 'qq') return;
    this._probe('recentColorSign', (has) => {
      if (has) this._call('recentColorSign', { query: 'fromColorSign' });
    });
  }

  override onInfoGameServerEntered(): void {
    super.onInfoGameServerEntered();
    this.addColorSign();
  }

  // --- Payment
  /** On iOS players pay by a code that they send to the customer service. */
  override processSDKRecharge(reply: string): void {
    const order = this._readOrder(reply);
    if (!order) return;
    if (!device.isIOS) {
      const fail = () => Logger.getMe().warn('支付未完成');
      if (!callSoftware(LoginInfo.pfSDK, 'purchase', { data: order, fail })) orderFailed();
      return;
    }
    const code = `${order.extstr ?? ''}`;
    const service = GameArgs.args.serviceQQ ?? '';
    const text = `请复制以下付款码给客服进行充值<br/>客服QQ为${service}<br/>付款码为${code.slice(0, SHOWN)}...`;
    PfApi.game.ask({ title: '温馨提示', text, label: '复 制' }, () => this.copyStr(code));
  }

  // --- Reports
  submitInfo(type: number, id: number | string = '', name = ''): void {
    const { sid, srvName, loginOnlyID, loginRole } = LoginInfo;
    const { level, power } = PfApi.game.played;
    this._call('save', {
      type,
      serverid: `${sid}`,
      servername: srvName,
      roleid: `${id || loginOnlyID}`,
      rolename: name || loginRole,
      rolelevel: `${level}`,
      fightvalue: `${power}`,
    });
  }

  override sendRoleInfo(): void {
    this.submitInfo(ENTERED);
    // Friends see the strength in the host's ranking, once a day.
    const day = `${TimerServer.formatByMiniSec('[yy]_[mo]_[dd]', Date.now())}_${LoginInfo.qidWithOS}`;
    if (localStore.get(day)) return;
    this.setUserCloudStorage([{ combatValuex: `${PfApi.game.played.power}` }]);
    localStore.set(day, '1');
  }

  // --- Advertisements
  getAdID(position: number): string {
    this._adID ??= `${GameArgs.args.adUnits ?? ''}`.split(',');
    return this._adID[position] ?? '';
  }

  /** The game's table has no numbers for this host: its advertisements have places. */
  override get playsAds(): boolean {
    return false;
  }

  override get supportAd(): boolean {
    return !!this.wx.createRewardedVideoAd && this.getAdID(0) !== '';
  }

  override showAd(position: number, _reward: string, answer: (watched: boolean) => void): void {
    const adUnitId = this.getAdID(position);
    if (!adUnitId || !this.wx.createRewardedVideoAd) return;
    this._videos.play(position, adUnitId, (watched) => {
      if (watched) answer(true);
    });
  }
}
