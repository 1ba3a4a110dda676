import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { PfApi } from '../PfApi';
import type { Account, ShellRecord } from './AppPf';
import { AppPf, textOf } from './AppPf';
import { createdAt, genderOf, guildName, keepCreation } from './roleReports';

/** The Carrow channel's app. Its shell keeps a log of what the game does. */
export class PFApiCarrowApp extends AppPf {
  protected override readonly _namesRole = false;

  override get pfName(): string {
    return 'carrowApp';
  }

  protected override _accountOf(user: ShellRecord): Account {
    const { gameid = LoginInfo.appID, stoken, antiAddictionStatus, sign, platform } = user;
    const cm = Number(antiAddictionStatus) || 0;
    const about = { game_id: gameid, gameid, stoken: textOf(stoken), cm, platform: textOf(platform) };
    this.showNativeLog(`登录验证 gameid:${gameid} platform:${platform}`);
    return { about, verify: cm, sign: textOf(sign), appID: `${gameid}` };
  }

  protected override _pay(_order: ShellRecord, orderStr: string): boolean {
    const { sid, srvName, loginOnlyID, loginRole } = LoginInfo;
    const { level, vip, jade } = PfApi.game.played;
    const role = {
      serverid: sid,
      servername: srvName,
      rolename: loginRole,
      roleid: loginOnlyID,
      rolelevel: level,
      vip,
      partyName: guildName(),
      balance: jade,
      roleCreateTime: createdAt(),
    };
    const userInfoStr = Object.fromEntries(Object.entries(role).map(([name, value]) => [name, `${value}`]));
    this.showNativeLog('支付下单');
    return this.callNative('pay', { orderStr, userInfoStr });
  }

  override sendCreateRole(rolename: string, roleid: number | string, created: number): void {
    keepCreation(created);
    const { sid, srvName: servername } = LoginInfo;
    const report = {
      roleid: `${roleid}`,
      rolename,
      rolelevel: '1',
      serverid: `${sid}`,
      servername,
      partyName: '无帮派',
      vip: '0',
      balance: '0',
      fightPower: '0',
      partyId: '0',
      roleCreateTime: `${created}`,
      roleGender: genderOf(PfApi.game.played.sex),
      partyRoleId: '0',
      partyRoleName: '无',
      professionId: '0',
      profession: '无',
      friendlist: '无',
    };
    this.showNativeLog(JSON.stringify(report));
    this.callNative('sendCreateRole', report);
  }
}
