import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import type { Account } from './MiniPf';
import { textOf } from './MiniPf';
import { TtPf } from './TtPf';

/** The Dravin channel's mini-game on Douyin. */
export class PFApiDravinTT extends TtPf {
  override get pfName(): string {
    return 'DRAVIN_TT';
  }

  protected override _verify({ data }: Account, loginFun: () => void): void {
    const user = (data ?? {}) as Account;
    const { openid, userid, sign, antiAddictionStatus } = user;
    const about = {
      gameid: LoginInfo.appID,
      openid: textOf(openid),
      userid: textOf(userid),
      sign: textOf(sign),
      cm: Number(antiAddictionStatus) || 3,
    };
    this._enter(user, about, loginFun, { tellsPage: true });
  }
}
