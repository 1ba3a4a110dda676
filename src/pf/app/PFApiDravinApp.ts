import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { PfApi } from '../PfApi';
import type { Account, ShellRecord } from './AppPf';
import { AppPf, textOf } from './AppPf';
import { guildName } from './roleReports';

/** The Dravin channel's app. */
export class PFApiDravinApp extends AppPf {
  override get pfName(): string {
    return 'dravinApp';
  }

  protected override _accountOf(user: ShellRecord): Account {
    const { gameid = LoginInfo.appID, sessionid, antiAddictionStatus, agreement, privacy } = user;
    const callbackInfo = (user.callbackInfo ?? {}) as ShellRecord;
    // The channel's own documents take the place of ours.
    if (agreement) Object.assign(GameArgs.args, { 用户协议: agreement });
    if (privacy) Object.assign(GameArgs.args, { 隐私政策: privacy });
    const cm = Number(antiAddictionStatus) || 0;
    const about = { game_id: gameid, gameid, cp_token: textOf(sessionid), cm, callbackInfo };
    return { about, verify: cm, sign: textOf(callbackInfo.sign), appID: `${gameid}` };
  }

  protected override _pay(_order: ShellRecord, reply: string): boolean {
    return this.callNative('pay', reply);
  }

  // --- Reports
  private get _role(): ShellRecord {
    const { sid, srvName, loginOnlyID, loginRole } = LoginInfo;
    const { level, vip, jade, power } = PfApi.game.played;
    return {
      serverid: sid,
      servername: srvName,
      roleid: loginOnlyID,
      rolename: loginRole,
      rolelevel: level || 1,
      partyName: guildName(),
      vip: `${Math.max(vip, 1)}`,
      balance: `${jade}`,
      fightPower: `${power}`,
    };
  }

  override sendCreateRole(rolename: string, roleid: number | string): void {
    const { sid: serverid, srvName: servername } = LoginInfo;
    const none = { partyName: '无帮派', vip: '1', balance: '0', fightPower: '0' };
    this.callNative('sendCreateRole', { roleid, rolename, rolelevel: 1, serverid, servername, ...none });
  }

  override onInfoGameServerEntered(): void {
    super.onInfoGameServerEntered();
    const texts = Object.entries(this._role).map(([name, value]) => [name, `${value}`]);
    this.callNative('sendRoleInfo', Object.fromEntries(texts));
  }

  override sendLevelChange(): void {
    this.callNative('sendLevelChange', this._role);
  }
}
