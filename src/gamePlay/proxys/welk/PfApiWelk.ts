/*
 * Connects the game with the channel's accounts, its native shell and its payment. `initSdkNLogin`
 * stores the game's callback and then either shows the login for the last user or asks the service
 * for a guest. Each way in ends in `login`, which stores the user, fetches the login parameters if
 * there is a shell, and calls the callback. Requests to the account service go through `_ask`,
 * which brings answers into one form before the panels see them.
 */
import { scenes } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { startText } from '#src/game/orv/render/sysTools/utils/startText';
import { Global } from '#src/kelto/framework/Global';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { NativeBridge } from '#src/pf/app/NativeShell';
import { orderFailed } from '#src/pf/orderFailed';
import { PAYMENT_PAGE, PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { sceneClasses } from '#welkClasses';
import { welkScenes } from '#welkScenes';
import type { AccountService, Reply, ServiceReply } from './AccountService';
import { LoginManager } from './LoginManager';
import { UserWrapper } from './UserWrapper';

const NOT_REACHED = 512; // 网络超时，请重试
const UNKNOWN = 513; // 未知的登录错误，请重试

/** The Welk channel has accounts of its own: players begin as guests, and may take a name later. */
export class PfApiWelk extends PfApi implements AccountService {
  private readonly _bridge = NativeBridge.create({
    android: 'demo.JSBridge',
    harmony: 'demo.JSBridge',
    ios: 'JSBridge',
  });
  /**
   * Only the answer within `login` sets this. Without a bridge that request isn't made, and the
   * game's callback gets undefined.
   */
  private _checkParam: string | undefined;

  constructor() {
    super();
    LoginInfo.pfSDK = this._bridge;
    // The scenes and their classes have to be known before a login panel makes its view, so they
    // are registered as soon as the channel is made.
    scenes.add(welkScenes);
    for (const [name, type] of Object.entries(sceneClasses)) scenes.registerClass(name, type);
  }

  override get pfName(): string {
    return 'welk';
  }

  /** False when the shell can't do it. */
  callNative(apiName: string, arg = '', reply?: (value: unknown) => void): boolean {
    return this._bridge?.call(apiName, arg, reply) ?? false;
  }
  override beginPreload(): void {
    this.callNative('beginPreload');
  }

  // --- Login
  override initSdkNLogin(_address: string, loginFun: (checkParam?: string) => void): void {
    // Stored before anything else, since `login` calls it at the end of each way in.
    this._loginFun = loginFun;
    OrvRender._this?.send('changeState', 'login');
    const last = UserWrapper.getLastLoginUser();
    if (last) LoginManager.getMe().showLogin(last, this);
    else this.createGuestNLogin();
  }

  /** Whoever has just been let in plays. */
  login(user: UserWrapper): void {
    // Stored before the request, so the next start begins with this user even if the parameters
    // can't be fetched now.
    user.save2CurUser();
    LoginInfo.qid = user.openID;
    if (!this._bridge) {
      this._loginFun?.(this._checkParam);
      return;
    }
    const url = `${GameArgs.cp_pfAPIHost}/loginParam.php`;
    const answered = (address: unknown): void => {
      Global.URL_VAL = `${address}`;
      LoginInfo.parseInfo(Global.URL_VAL);
      // An address that names nobody makes nobody else of the player.
      LoginInfo.qid ||= user.openID;
      const { appID, clienttype, verify, time, qid, ext } = LoginInfo;
      // The parts are joined in this order with nothing between them, and a missing one leaves no
      // trace: 'a', undefined and 'b' would give 'ab'.
      this._checkParam = [appID, clienttype, verify, time, qid, ext].join('');
      this._loginFun?.(this._checkParam);
    };
    // Trying again starts `login` over with the same user, so the player needn't enter anything
    // twice.
    const failed = () => LoginMessage.show(startText(NOT_REACHED), () => this.login(user));
    SimAPI.GET(url, { username: user.openID }, answered, failed, { responseType: 'text' });
  }

  // --- Payment
  override processSDKRecharge(reply: string): void {
    if (!this._bridge) {
      super.processSDKRecharge(reply);
      return;
    }
    const order = this._readOrder(reply);
    if (!order) return;
    // For a payment page only the order's `data` goes to the shell; for other codes the whole
    // reply goes on as it came. False means that the shell didn't take the call, and says nothing
    // about whether a payment went through.
    const isOpen =
      order.code === PAYMENT_PAGE ? this.callNative('openWebview', `${order.data}`) : this.callNative('pay', reply);
    if (!isOpen) orderFailed();
  }

  // --- The account service
  createGuestNLogin(): void {
    // A refusal and a lost connection both end here. There is no panel to return to on a new
    // device, so the message leads to another attempt.
    const retry = (text: string): void => LoginMessage.show(text, () => this.createGuestNLogin());
    const answered = ({ errCode, errMsg = '', userInfo }: ServiceReply): void => {
      if (errCode === 0 && userInfo) this.login(new UserWrapper(userInfo));
      else retry(errMsg);
    };
    this._ask('/register.php', UserWrapper.makeNewGuest(), answered, () => retry(startText(NOT_REACHED)));
  }

  getUserInfo(account: string, pwd: string, reply: Reply): void {
    this._ask('/login.php', { account, pwd }, reply);
  }

  bindNewUserWithGuest(account: string, pwd: string, reply: Reply): void {
    const { guest = false, openID = '' } = UserWrapper.getLastLoginUser() ?? {};
    this._ask('/register.php', UserWrapper.makeNewUser(account, pwd, openID), (answer) => {
      // Forgotten only after success and before `reply`, which may log the new user in. The next
      // guest then gets a new device number, while after a failure the old guest can still be
      // reached.
      if (answer.errCode === 0 && guest) UserWrapper.forgetGuest();
      reply(answer);
    });
  }

  private _ask(
    path: string,
    body: object,
    reply: Reply,
    failed = () => LoginMessage.show(startText(NOT_REACHED)),
  ): void {
    const answered = (answer: unknown) => {
      // An answer without `errCode` counts as failed: null becomes code 1 with the unknown error's
      // text. With `errCode` 0 the 0 wins over the 1, and the text that is filled in anyway goes
      // unread. `errMsg` is taken out first so that an empty one can't replace the text.
      const { errMsg, ...told } = (answer ?? {}) as Partial<ServiceReply>;
      reply({ errCode: 1, ...told, errMsg: errMsg || startText(UNKNOWN) });
    };
    SimAPI.POST(GameArgs.testAPIPath + path, JSON.stringify(body), answered, failed);
  }
}
