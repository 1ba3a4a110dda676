import { globalOf, timer } from '#engine';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { PAYMENT_PAGE, PfApi } from '../PfApi';

type Reply = (answer: unknown) => void;

/** The software of a page's channel: a function for each name. `ready` tells when it can be used. */
type PageSDK = Readonly<Record<string, ((...args: readonly unknown[]) => void) | undefined>>;

const WAIT = 1000;

/** Channels whose page brings software that must get ready first. */
export abstract class SdkPage extends PfApi {
  constructor() {
    super();
    LoginInfo.pfSDK = globalOf('KestraSDK');
    this.callNative('ready', [], () => this.checkSdkLogin());
  }

  callNative(name: string, args: readonly unknown[] = [], reply?: Reply): void {
    (LoginInfo.pfSDK as PageSDK | null)?.[name]?.(...args, ...(reply ? [reply] : []));
  }

  checkSdkLogin(): void {
    this._sdkReady = true;
  }

  override initSdkNLogin(_address: string, loginFun: (checkParam?: string) => void): void {
    this._loginFun = loginFun;
    this._tryNum++;
    timer.clear(this, this._again);
    if (this._sdkReady) {
      this._login(loginFun);
      return;
    }
    if (this._tryNum > 1) this.callNative('toastMsg', ['sdk尚未初始化完成无法登录']);
    timer.once(WAIT, this, this._again);
  }

  private _again(): void {
    if (this._loginFun) this.initSdkNLogin('', this._loginFun);
  }

  protected abstract _login(loginFun: (checkParam?: string) => void): void;

  override processSDKRecharge(reply: string): void {
    const order = this._readOrder(reply);
    if (!order) return;
    if (order.code === PAYMENT_PAGE) this.callNative('openWebview', [order.data]);
    else this._pay(order);
  }

  protected _pay(order: Readonly<Record<string, unknown>>): void {
    this.callNative('pay', [order]);
  }
}
