import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { askAccount } from '../askAccount';
import type { ShareCard } from '../GameSide';
import type { Answer } from '../hostTypes';
import { gameIdOf } from './gameIdOf';
import { KsPf } from './KsPf';
import type { Account } from './MiniPf';
import { textOf } from './MiniPf';

/** The Gurn channel's mini-game on Kuaishou. */
export class PFApiGurnKS extends KsPf {
  override get pfName(): string {
    return 'Gurn_KS';
  }

  override initSdkNLogin(_address: string, loginFun: () => void): void {
    this._startPlayTime = Date.now();
    this.checkUpdateGame();
    askAccount<Account>('sdkLogin', (user) => {
      const { oauth_token, antiAddictionStatus } = user;
      const gameid = gameIdOf();
      LoginInfo.appID = `${gameid}`;
      this.wx.hideLoading?.();
      this._enter(user, { gameid, sessionid: textOf(oauth_token), cm: Number(antiAddictionStatus) || 0 }, loginFun);
    });
  }

  override shareGame(card: ShareCard | null = null, query = '', done?: Answer): boolean {
    if (this.wx.shareAppMessage) this.sdk.gdtReportShare?.();
    return super.shareGame(card, query, done);
  }
}
