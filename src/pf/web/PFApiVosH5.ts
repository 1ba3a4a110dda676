import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import type { TextAnswer } from '../checkTextSensi';
import { loginAnswer } from '../loginAnswer';
import { notLoggedIn } from '../notLoggedIn';
import { PfApi } from '../PfApi';
import { countLogin, SDK_LOGIN, verifyLogin } from '../verifyLogin';
import { SdkPage } from './SdkPage';

interface Told {
  readonly state?: number;
  readonly data?: Readonly<Record<string, unknown>>;
}

const SOURCES: Readonly<Record<number, string>> = { 1: 'chat', 2: 'createrole', 3: 'union', 4: 'union' };

/** The Vos channel's page. */
export class PFApiVosH5 extends SdkPage {
  override get pfName(): string {
    return 'Quellan_H5';
  }

  protected override _login(loginFun: () => void): void {
    const again = (): void => this._login(loginFun);
    const answered = loginAnswer((answer: unknown): void => {
      const told = (answer ?? {}) as Told & { ver?: string };
      if (told.state !== 1) {
        notLoggedIn(again, told.state === undefined ? undefined : `登录失败 state:${told.state}`);
        return;
      }
      countLogin(SDK_LOGIN);
      const { gameid = LoginInfo.appID, sid, uid, antiAddictionStatus, sign } = told.data ?? {};
      const cm = Number(antiAddictionStatus) || 3;
      const { ext, clienttype } = LoginInfo;
      Object.assign(LoginInfo, { userData: { ...told, ver: told.ver || '0_0' }, pfSign: `${sign || ''}`, verify: cm });
      const body = { gameid, sessionid: `${sid || ''}`, userid: `${uid || ''}`, cm, ext, clienttype };
      verifyLogin(body, () => loginFun());
    }, again);
    if (!this.callNative('login', [], answered)) answered(null);
  }

  protected override _pay(order: Readonly<Record<string, unknown>>): boolean {
    const record = {
      out_trade_no: order.orderNo,
      total_charge: order.totalCharge,
      origin_charge: order.totalCharge,
      callback_url: order.cbUrl,
      product_id: order.productID,
      product_name: order.productName,
      product_amount: order.amount,
      server_id: order.serverID,
      server_name: order.serverName,
      role_id: order.roleID,
      role_name: order.roleName,
      role_level: order.roleLevel,
      extend: order.extra,
      vip: PfApi.game.played.vip,
    };
    return this.callNative('h5Fu', [record]);
  }

  override sendRoleInfo(): void {
    const { appID, sid, srvName, loginOnlyID, loginRole } = LoginInfo;
    const data = {
      game_id: `${appID}`,
      server_id: `${sid}`,
      server_name: srvName,
      role_id: `${loginOnlyID}`,
      role_name: loginRole,
      role_level: PfApi.game.played.level || 1,
      create_time: 0,
    };
    this.callNative('upReport', [{ type: 'enterGame', data }]);
  }

  /** What the channel can't judge goes nowhere. */
  override checkContentSensitive(
    content: string,
    answer: TextAnswer,
    type = 0,
    _about: object = {},
    failed = () => {},
  ): void {
    const request = { server_id: LoginInfo.sid, content, source: SOURCES[type] ?? 'other' };
    const isAsked = this.callNative('checkContent', [request], (reply) => {
      const { state, data } = (reply ?? {}) as Told;
      if (state === 1) answer(data?.result !== 0, content);
      else failed();
    });
    if (!isAsked) failed();
  }
}
