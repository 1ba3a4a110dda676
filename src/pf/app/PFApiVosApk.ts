import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import type { TextAnswer } from '../checkTextSensi';
import { PfApi } from '../PfApi';
import type { LoginRules } from '../verifyLogin';
import type { Account, ShellRecord } from './AppPf';
import { AppPf, recordOf, textOf } from './AppPf';
import { guildName } from './roleReports';

/** Kinds of texts, as the channel numbers them. */
const KINDS: Readonly<Record<number, number>> = { 1: 2, 2: 1, 3: 1 };
const OTHER = 6;

/** The Vos channel's app. */
export class PFApiVosApk extends AppPf {
  constructor() {
    super(false);
  }

  override get pfName(): string {
    return 'vosApk';
  }

  protected override _accountOf({ gameid, userId, sessionid, antiAddictionStatus, sign }: ShellRecord): Account {
    const cm = Number(antiAddictionStatus) || 0;
    const about = { gameid: gameid ?? LoginInfo.appID, sessionid: textOf(sessionid), cm, userid: textOf(userId) };
    return { about, verify: cm, sign: textOf(sign), appID: null };
  }

  protected override get _loginRules(): LoginRules {
    return {};
  }

  override reloadGame(): void {
    this.sdkLogOut();
    super.reloadGame();
  }

  protected override _pay(order: ShellRecord): boolean {
    const { jade: balance, vip } = PfApi.game.played;
    return this.callNative('pay', { ...order, clanName: guildName(), balance, vip });
  }

  override checkContentSensitive(
    content: string,
    answer: TextAnswer,
    type = 0,
    _about: object = {},
    failed = () => {},
  ): void {
    const isAsked = this.callNative('checkContentSensitive', { content, type: KINDS[type] ?? OTHER }, (text) => {
      const { state } = recordOf(text) ?? {};
      if (state === undefined) failed();
      else answer(state !== 1, content);
    });
    if (!isAsked) failed();
  }

  // --- Reports
  getReportInfo(): ShellRecord {
    const { sid, loginOnlyID, loginRole } = LoginInfo;
    const { level, vip, jade, power } = PfApi.game.played;
    return {
      server_id: sid,
      role_id: loginOnlyID,
      role_name: loginRole,
      role_level: level || 1,
      vip,
      balance: jade,
      union: guildName(),
      power,
    };
  }

  override sendCreateRole(role_name: string, role_id: number | string): void {
    this.callNative('sendCreateRole', { ...this.getReportInfo(), role_name, role_id });
  }
  override sendRoleInfo(): void {
    this.callNative('sendRoleInfo', this.getReportInfo());
  }
  override sendLevelChange(): void {
    this.callNative('sendLevelChange', this.getReportInfo());
  }
}
