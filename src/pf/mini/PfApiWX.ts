import { host, reliable } from '#engine';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { EventBridge } from '../../game/orv/render/sysTools/utils/EventBridge';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { Logger } from '../../kelto/tools/log/Logger';
import type { TextAnswer } from '../checkTextSensi';
import { checkTextSensi } from '../checkTextSensi';
import { hibVerify } from '../hibVerify';
import { loginAnswer } from '../loginAnswer';
import { notLoggedIn } from '../notLoggedIn';
import { PfApi } from '../PfApi';
import type { HostButton, HostError, Launch } from './MiniHost';
import type { Account } from './MiniPf';
import { WxPf } from './WxPf';

interface Told {
  readonly status?: number | string;
  readonly data?: Account;
  readonly result?: number;
}
interface Ask {
  readonly success?: (answer: Told) => void;
  readonly fail?: (error: unknown) => void;
}
type Call = (request: Account & Ask) => void;

const OK = 200;
const CLUB_BUTTON = { left: 10, top: 300, width: 40, height: 40 };

/** The Hib channel's WeChat mini-game. Its software is asked for each thing that it may be able to do. */
export class PfApiWX extends WxPf {
  /** Over all of the game. */
  private _clubButton: HostButton | undefined;

  constructor() {
    super();
    this.canClearCache = false;
    this.canAddFav = this.canShare = true;
    this.canFollow = !GameArgs.args.hideFollow;
  }

  override get pfName(): string {
    return 'Hib_WX';
  }
  override get wxEnv(): string {
    return super.wxEnv || 'debug';
  }

  private _call(name: string, request: Account & Ask): void {
    const call = reliable(LoginInfo.pfSDK as Readonly<Record<string, Call>> | null)[name];
    if (call) call(request);
    else request.fail?.(`${name} is not exist`);
  }

  private _probe(apiName: string, found: (has: boolean) => void): void {
    this._call('isSupport', { apiName, success: () => found(true), fail: () => found(false) });
  }

  protected override _shown({ scene }: Launch): void {
    this._scene = scene;
    EventBridge.getMe().emit('sceneChange');
  }

  protected override _failed(error: HostError): void {
    super._failed(error, false);
  }

  // --- Login
  override initSdkNLogin(address: string, loginFun: () => void): void {
    this.checkUpdateGame();
    this._canPay = false;
    const again = () => this.initSdkNLogin(address, loginFun);
    const answered = loginAnswer(({ status, data = {} }: Told) => {
      if (status === OK) return this._verify(data, loginFun);
      Logger.getMe().error(`SDK: ${status}`);
      notLoggedIn(again);
    }, again);
    const fail = (error: unknown) => answered({ status: JSON.stringify(error) });
    const success = (told: Told): void => {
      if (told.status !== OK) {
        answered(told);
        return;
      }
      this._findFeatures();
      this._call('login', { success: answered, fail });
    };
    this._call('init', { isProduction: this.wxEnv === 'release', gameid: LoginInfo.appID, success, fail });
  }

  private _findFeatures(): void {
    this._probe('liveTask', (has) => (this.showLive = has));
    this._probe('isBindPhone', (has) => (this.showBindPhone = has));
    this._probe('jumpService', (has) => (this.canService = has));
    this._probe('gameClub', (has) => {
      if (has)
        this._clubButton ??= this.wx.createGameClubButton?.({ type: 'image', icon: 'light', style: CLUB_BUTTON });
    });
  }

  protected override _verify(account: Account, loginFun: () => void): void {
    hibVerify(account, loginFun);
  }

  // --- Messages that players subscribe to
  /** The channel has templates of its own. */
  override reqSubscribe(_templates: readonly string[], accepted: (templates: readonly string[]) => void): void {
    const tmplIds = `${GameArgs.args.subscribeIds ?? ''}`.split(',').filter(Boolean);
    this.wx.requestSubscribeMessage?.({
      tmplIds,
      success: (answer) => {
        if (answer.errCode) host.alert(`${answer.errMsg}`);
        else accepted(tmplIds.filter((id) => answer[id] === 'accept'));
      },
      fail: ({ errMsg }) => Logger.getMe().warn(`${errMsg}`),
    });
  }

  // --- Texts: first the channel says, then the game's own service.
  override checkContentSensitive(
    content: string,
    answer: TextAnswer,
    type = 0,
    about: object = {},
    failed = () => {},
  ): void {
    const check = () => checkTextSensi(content, answer, type, about, failed);
    this._probe('msgCheck', (has) => {
      if (!has) return check();
      const refuse = () => answer(true, content);
      const success = ({ result }: Told) => (result === OK ? check() : refuse());
      this._call('msgCheck', { content, success, fail: refuse });
    });
  }

  // --- Payment
  override updateCanPay(): void {
    const { loginOnlyID: roleid, loginRole: rolename, sid: serverid, srvName: servername } = LoginInfo;
    const { vip: rolevip, power: rolepower, level: rolelevel } = PfApi.game.played;
    const role = { roleid, rolename, serverid, servername, rolevip, rolepower, rolelevel };
    this._call('check', { ...role, success: () => this._allowPay(true), fail: () => this._allowPay(false) });
  }

  // --- Reports
  submitInfo(type: number, id: number | string = '', name = '', created = 0): void {
    const { qid, sid, srvName, loginOnlyID, loginRole, loginRoleCT } = LoginInfo;
    const { level, power } = PfApi.game.played;
    this._call('save', {
      type,
      openid: qid,
      serverid: `${sid}`,
      servername: srvName,
      roleid: `${id || loginOnlyID}`,
      rolename: name || loginRole,
      rolelevel: `${level}`,
      fightvalue: `${power}`,
      rolecreatetime: `${created || loginRoleCT}`,
    });
  }

  override sendSelectSvr(): void {
    this.submitInfo(1);
  }
  override sendCreateRole(name: string, id: number | string, created: number): void {
    this.submitInfo(2, id, name, created);
  }
  override sendRoleInfo(): void {
    this.submitInfo(3);
  }
  override sendLevelChange(): void {
    super.sendLevelChange();
    this.submitInfo(4);
  }
}
