import { device } from '#engine';
import { UILayer } from '../../game/display/master/ui/components/UILayer';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { Global } from '../../kelto/framework/Global';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { SimAPI } from '../../simAPI/SimAPI';
import { hibVerify } from '../hibVerify';
import { PfApi } from '../PfApi';
import type { Account, ShellRecord } from './AppPf';
import { AppPf } from './AppPf';

/** What its screens keep free at the top. */
const NOTCH = 133;

/** The Hib channel's app. */
export class PFApiHibApp extends AppPf {
  private _adID: readonly string[] | null = null;

  constructor() {
    super(false);
    this.showSwitchAccount = true;
  }

  override get pfName(): string {
    return 'hibApp';
  }

  protected override _askScreen(): void {
    if (!device.isIOS || !GameArgs.args.dealSA) return;
    this.callNative('isIPhoneNotchScreen');
    UILayer.safeAreaTop = NOTCH;
  }

  protected override _verify(user: ShellRecord, loginFun: () => void): void {
    LoginInfo.verify = Number(user.antiAddictionStatus) || 0;
    hibVerify(user, loginFun);
  }

  protected override _accountOf(): Account {
    return { about: {}, verify: LoginInfo.verify, sign: '', appID: null };
  }

  override reloadGame(): void {
    this.sdkLogOut();
  }
  override beginPreload(): void {}

  protected override _pay(_order: ShellRecord, reply: string): boolean {
    return this.callNative('pay', reply);
  }

  /** The channel's own advertising account has units of its own. */
  override getAdID(position: number): string {
    const { adAppID, adUnits, adUnitsOther } = GameArgs.args;
    const isOwn = LoginInfo.userData.adAppID === adAppID;
    this._adID ??= `${(isOwn ? adUnits : adUnitsOther) ?? ''}`.split(',');
    return this._adID[position] ?? '';
  }

  // --- Reports
  submitInfo(type: string, id: string | number = '', name = '', created = 0): void {
    const { qid, sid, srvName, loginOnlyID, loginRole, loginRoleCT } = LoginInfo;
    const { level, vip } = PfApi.game.played;
    const report = {
      type,
      openid: qid,
      serverid: sid,
      servername: srvName,
      roleid: id || loginOnlyID,
      rolename: name || loginRole,
      rolelevel: level,
      viplevel: vip,
      RoleCreateTime: `${created || loginRoleCT}`,
    };
    if (!GameArgs.args.subWithSigh) {
      this.callNative('submitInfo', report);
      return;
    }
    const url = `${GameArgs.cp_pfAPIHost}/verification/is_check_${Global.CVER}.php`;
    SimAPI.POST(url, JSON.stringify(report), (signed) => this.callNative('submitInfo', signed as object));
  }

  override sendSelectSvr(): void {
    this.submitInfo('1', 'none', 'none');
  }
  override sendCreateRole(name: string, id: number | string, created: number): void {
    this.submitInfo('2', `${id}`, name, created);
  }
  override sendRoleInfo(): void {
    this.submitInfo('3');
  }
  override sendLevelChange(): void {
    this.submitInfo('4');
  }
  override sendLogout(): void {
    this.submitInfo('5');
  }
}
