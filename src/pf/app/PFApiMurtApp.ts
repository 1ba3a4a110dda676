import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import type { Account, ShellRecord } from './AppPf';
import { textOf } from './AppPf';
import { ReportingPf } from './ReportingPf';
import { userInfo } from './roleReports';

/** The Murt channel's app. */
export class PFApiMurtApp extends ReportingPf {
  override get pfName(): string {
    return 'murtApp';
  }

  protected override _accountOf(user: ShellRecord): Account {
    const { gameid = LoginInfo.appID, sessionid, uid, userName, antiAddictionStatus, sign } = user;
    const cm = Number(antiAddictionStatus) || 0;
    const about = {
      game_id: gameid,
      gameid,
      cp_token: textOf(sessionid),
      cp_uid: textOf(uid),
      cp_useName: textOf(userName),
      cm,
    };
    return { about, verify: cm, sign: textOf(sign), appID: `${gameid}` };
  }

  /** The login state knows the new role by now. */
  override sendCreateRole(): void {
    super.sendCreateRole(LoginInfo.loginRole, `${LoginInfo.loginOnlyID}`);
  }

  override onInfoGameServerEntered(): void {
    this.callNative('sendSelectSvr', userInfo());
    super.onInfoGameServerEntered();
  }
}
