import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { PfApi } from '../PfApi';
import type { Account, ShellRecord } from './AppPf';
import { textOf } from './AppPf';
import { ReportingPf } from './ReportingPf';
import { userInfo } from './roleReports';

/** The Tolbe channel's app. */
export class PFApiTolbeApp extends ReportingPf {
  override get pfName(): string {
    return 'tolbeApp';
  }

  protected override _accountOf(user: ShellRecord): Account {
    const { gameid = LoginInfo.appID, token, uid, antiAddictionStatus, sign } = user;
    const cm = Number(antiAddictionStatus) || 0;
    const about = { game_id: gameid, gameid, token: textOf(token), uid: textOf(uid), cm };
    return { about, verify: cm, sign: textOf(sign), appID: `${gameid}` };
  }

  protected override get _balance(): string {
    return `${PfApi.game.played.jade}`;
  }

  override sendSelectSvr(): void {
    super.sendSelectSvr();
    this.callNative('sendSelectSvr', userInfo());
  }
}
