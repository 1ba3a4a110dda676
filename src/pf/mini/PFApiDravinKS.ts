import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { gameIdOf } from './gameIdOf';
import { KsPf } from './KsPf';
import { textOf } from './MiniPf';

/** The Dravin channel's mini-game on Kuaishou. */
export class PFApiDravinKS extends KsPf {
  override get pfName(): string {
    return 'DRAVIN_KS';
  }

  override initSdkNLogin(_address: string, loginFun: () => void): void {
    this._startPlayTime = Date.now();
    this.checkUpdateGame();
    this.sdk.init?.();
    this.sdk.login?.(({ data: user = {} }) => {
      const { oauth_token, openid, userid, sign, antiAddictionStatus } = user;
      const about = {
        gameid: gameIdOf(),
        sessionid: textOf(oauth_token),
        openid: textOf(openid),
        userid: textOf(userid),
        sign: textOf(sign),
        cm: Number(antiAddictionStatus) || 0,
      };
      LoginInfo.appID = `${about.gameid}`;
      this.wx.hideLoading?.();
      this._enter(user, about, loginFun);
    });
  }
}
