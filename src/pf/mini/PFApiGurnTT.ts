import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import type { Account } from './MiniPf';
import { textOf } from './MiniPf';
import { TtPf } from './TtPf';

/** The Gurn channel's mini-game on Douyin. */
export class PFApiGurnTT extends TtPf {
  protected override _serviceType = 2;

  override get pfName(): string {
    return 'Gurn_DY';
  }

  protected override _verify(user: Account, loginFun: () => void): void {
    const { oauth_token, antiAddictionStatus } = user;
    const about = {
      gameid: LoginInfo.appID,
      sessionid: textOf(oauth_token),
      cm: Number(antiAddictionStatus) || 3,
    };
    this._enter(user, about, loginFun, { tellsPage: true, keepsExt: true });
  }
}
