import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { askAccount } from '../askAccount';
import { gameIdOf } from './gameIdOf';
import { KsPf } from './KsPf';
import type { Account } from './MiniPf';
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
    askAccount<{ readonly data?: Account }>('login', ({ data: user = {} }) => {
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
