import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { verifyLogin } from '../verifyLogin';
import type { Account, ShellRecord } from './AppPf';
import { AppPf, textOf } from './AppPf';

/** The Gurn channel's app. */
export class PFApiGurnApp extends AppPf {
  protected override readonly _namesRole = false;

  constructor() {
    super(false);
  }

  override get pfName(): string {
    return 'gurnApp';
  }

  protected override _accountOf(user: ShellRecord): Account {
    const { gameid = LoginInfo.appID, sessionid, antiAddictionStatus, sign } = user;
    const cm = Number(antiAddictionStatus) || 0;
    return { about: { gameid, sessionid: textOf(sessionid), cm }, verify: cm, sign: textOf(sign), appID: `${gameid}` };
  }

  /** The login server checks what the service says of the account. */
  protected override _check(body: object, loginFun: (checkParam?: string) => void): void {
    verifyLogin(body, ({ clienttype, time, username, ext }) => {
      LoginInfo.clienttype = textOf(clienttype);
      loginFun([LoginInfo.appID, clienttype, LoginInfo.verify, time, username, ext].join(''));
    });
  }
}
