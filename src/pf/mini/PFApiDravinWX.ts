import type { ShareCard } from '../GameSide';
import { gameIdOf } from './gameIdOf';
import type { Account } from './MiniPf';
import { textOf } from './MiniPf';
import { WxPf } from './WxPf';

/** The Dravin channel's WeChat mini-game. */
export class PFApiDravinWX extends WxPf {
  override get pfName(): string {
    return 'DRAVIN_WX';
  }

  protected override _verify(user: Account, loginFun: () => void): void {
    const { game, channel, session_key, userid, openid, signCP } = user;
    const about = {
      gameid: gameIdOf(),
      game: textOf(game),
      channel: textOf(channel),
      sessionid: textOf(session_key),
      userid: textOf(userid),
      openid: textOf(openid),
      signCP: textOf(signCP),
      cm: 3,
    };
    this._enter(user, about, loginFun, { sign: textOf(signCP), tellsPage: true });
  }

  override shareGame(card: ShareCard | null = null, query = this.shareArgs): boolean {
    if (this.wx.shareAppMessage) this.sdk.gdtReportShare?.();
    return super.shareGame(card, query);
  }
}
