import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import type { LoginRules } from '../verifyLogin';
import type { Account, ShellRecord } from './AppPf';
import { AppPf, textOf } from './AppPf';

/** The Lorrim channel's app. */
export class PFApiLorrimApp extends AppPf {
  protected override readonly _namesRole = false;

  override get pfName(): string {
    return 'lorrimApp';
  }

  protected override _accountOf(user: ShellRecord): Account {
    const { gameid = LoginInfo.appID, sessionid, antiAddictionStatus, sign } = user;
    const cm = Number(antiAddictionStatus) || 0;
    const about = { game_id: gameid, gameid, cp_token: textOf(sessionid), cm };
    return { about, verify: cm, sign: textOf(sign), appID: `${gameid}` };
  }

  protected override get _loginRules(): LoginRules {
    return { ...super._loginRules, counted: 'status_code' };
  }
}
