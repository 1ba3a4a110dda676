import { device, reliable } from '#engine';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { EventBridge } from '../../game/orv/render/sysTools/utils/EventBridge';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { askAccount } from '../askAccount';
import { PfApi } from '../PfApi';
import type { Account } from './MiniPf';
import { MiniPf } from './MiniPf';

type Hears = (answer: never) => void;

/** What the channels' software on these hosts can do. */
interface KestraWxSDK {
  readonly iosPayControl?: (...args: readonly unknown[]) => void;
  readonly gdtReportShare?: () => void;
  readonly getShareParamStr?: () => string;
  readonly shareOnQuery?: (card: object) => void;
  readonly onShareAppMessage?: (card: object, done: () => void) => void;
  readonly subscribeReport?: (request: { tmpls: string }, done: Hears) => void;
  readonly getGameClubInfo?: (done: Hears) => void;
  readonly getDecryptData?: (sealed: object, done: Hears) => void;
  readonly save?: (report: object) => void;
}

/** Channels whose mini-game runs on the host `wx` and logs in by its software. */
export abstract class WxPf extends MiniPf {
  constructor() {
    super('wx', 'kestraWxSDK');
    this.canClearCache = true;
    this.wx.onMemoryWarning?.((warning) => this.onMemoryWarning(warning));
  }

  protected get sdk(): KestraWxSDK {
    return reliable(LoginInfo.pfSDK as KestraWxSDK | null);
  }

  override initSdkNLogin(_address: string, loginFun: () => void): void {
    this._startPlayTime = Date.now();
    this.checkUpdateGame();
    askAccount<Account>('sdkLogin', (user) => {
      LoginInfo.newAccount = this._isNew((this.wx.getStorageSync?.('user_info') || {}) as Account);
      this._verify(user, loginFun);
    });
  }

  protected abstract _verify(user: Account, loginFun: () => void): void;

  /** The host remembers accounts that were here before. */
  protected _isNew({ is_new }: Account): boolean {
    return is_new !== 0;
  }

  /** On iOS the channel decides who may pay. */
  override updateCanPay(): void {
    const { isAudit, hidePay } = GameArgs.args;
    if (!device.isIOS || isAudit || hidePay) return;
    const { sid, loginOnlyID, loginRole } = LoginInfo;
    const { level, vip } = PfApi.game.played;
    this.sdk.iosPayControl?.(sid, loginOnlyID, loginRole, level, vip, ({ code }: { code?: number }) => {
      if (this._canPay !== (code === 1)) this._allowPay(code === 1);
    });
  }

  override onInfoGameServerEntered(): void {
    super.onInfoGameServerEntered();
    this.updateCanPay();
  }

  override sendLevelChange(): void {
    super.sendLevelChange();
    this.updateCanPay();
  }

  protected _tellSceneChange(): void {
    EventBridge.getMe().emit('sceneChange');
  }
}
