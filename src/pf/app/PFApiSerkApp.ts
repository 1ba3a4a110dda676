import { UILayer } from '../../game/display/master/ui/components/UILayer';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { PfApi } from '../PfApi';
import type { Account, ShellRecord } from './AppPf';
import { AppPf, recordOf, textOf } from './AppPf';
import { NativeBridge } from './NativeShell';
import { createdAt, genderOf } from './roleReports';

const FRIEND = { nexusid: '2', nexusname: '结拜' };
const FOE = { nexusid: '5', nexusname: '仇人' };

/** The Serk channel's app, also on HarmonyOS. */
export class PFApiSerkApp extends AppPf {
  protected override readonly _namesRole = false;

  constructor() {
    super();
    this.showLogout = !!GameArgs.args.showLogout;
  }

  override get pfName(): string {
    return 'serkApp';
  }

  protected override _connect(): NativeBridge {
    const names = { android: 'demo.JSBridge', harmony: 'entry/src/main/ets/JSBridge', ios: 'JSBridge' };
    const bridge = NativeBridge.create(names);
    if (!bridge) throw new Error('JSBridge create Failed');
    return bridge;
  }

  protected override _askScreen(): void {
    this.callNative('getSafeArea', '', (text) => {
      const top = Number(recordOf(text)?.top);
      if (top >= 0) UILayer.safeAreaTop = top;
    });
    super._askScreen();
  }

  protected override _accountOf({ sessionid, userId, antiAddictionStatus, sign }: ShellRecord): Account {
    const cm = Number(antiAddictionStatus) || 0;
    const about = { gameid: LoginInfo.appID, token: textOf(sessionid), uid: textOf(userId), cm };
    return { about, verify: cm, sign: textOf(sign), appID: null };
  }

  protected override _orderExts(exts: string): string {
    return `${exts}|${LoginInfo.channelType}`;
  }

  // --- Reports
  get userInfo(): ShellRecord {
    const { sid, srvName, loginOnlyID, loginRole, loginRoleCT } = LoginInfo;
    const { level, vip, jade, power, sex, guild, friends, blocked } = PfApi.game.played;
    const nexus = [
      ...friends.map((id) => ({ roleid: `${id}`, intimacy: '0', ...FRIEND })),
      ...blocked.map((id) => ({ roleid: `${id}`, intimacy: '0', ...FOE })),
    ];
    return {
      ServerID: `${sid}`,
      ServerName: srvName,
      GameRoleName: loginRole,
      GameRoleID: `${loginOnlyID}`,
      GameBalance: `${jade}`,
      VipLevel: `${vip}`,
      GameUserLevel: `${level}`,
      PartyId: `${guild.id}`,
      PartyMasterName: guild.masterName,
      PartyName: guild.name,
      PartyLevel: guild.level,
      PartyRight: guild.position,
      RoleCreateTime: `${createdAt() || loginRoleCT}`,
      GameRoleGender: genderOf(sex),
      GameRolePower: `${power}`,
      PartyRoleId: '无',
      PartyRoleName: '无',
      ProfessionId: '0',
      Profession: '无',
      Friendlist: nexus.length ? nexus : '无',
    };
  }

  override sendCreateRole(): void {
    this.callNative('sendCreateRole', this.userInfo);
  }
  override onInfoGameServerEntered(): void {
    super.onInfoGameServerEntered();
    this.callNative('sendRoleInfo', this.userInfo);
  }
  override sendLevelChange(): void {
    this.callNative('sendLevelChange', this.userInfo);
  }
  override sendLogout(): void {
    this.callNative('sendLogout', this.userInfo);
  }
}
