import { ManagerBase, MyLogicData, WealthType } from '#game';
import type {
  stCertSendClanMsgRet,
  stCertSendMemberMsgRet,
  stClanDB,
  stClanGiveTimes,
  stCretSendSocialToGameSvr,
} from '#netData';
import { ClanJobType } from './ClanJobType';

/** The player's guild, and what they are in it. */
export class MyClanData extends ManagerBase {
  /** Today's donations. */
  GiveTime: stClanGiveTimes | null = null;
  /** The members, when the server has told of them. */
  memInfo: stCertSendMemberMsgRet | null = null;
  private _clan: stCertSendClanMsgRet | null = null;
  private _own: stCretSendSocialToGameSvr | null = null;

  protected override initManager(): void {
    this.follow({ '6.27': (info) => (this.memInfo = info) });
  }

  get ClanData(): stCertSendClanMsgRet | null {
    return this._clan;
  }
  set ClanData(value: stCertSendClanMsgRet | null) {
    this._clan = value;
    this._tellRole();
  }

  get myData(): stCretSendSocialToGameSvr | null {
    return this._own;
  }
  set myData(value: stCretSendSocialToGameSvr | null) {
    this._own = value;
    this._tellRole();
  }

  get ClanDB(): stClanDB | null {
    return this._clan?.Clandb ?? null;
  }
  /** 0 without a guild. */
  get ClanId(): number {
    return Number(this._own?.member?.dwClanId ?? 0);
  }
  /** Empty without a guild. */
  get ClanName(): string {
    return this.ClanId ? (this.ClanDB?.szName ?? '') : '';
  }
  get ClanLev(): number {
    return this.ClanDB?.dwLevel ?? 0;
  }
  get ClanPower(): number {
    return this._own?.member?.btClanPower ?? 0;
  }
  get MasterName(): string {
    return this._clan?.masterName ?? '';
  }
  get MyContribute(): number {
    return Number(MyLogicData.data.wealth.v(WealthType.CONTRIBUTE) ?? 0);
  }
  get nowNum(): number {
    return this._clan?.nNowMember ?? 0;
  }
  get maxNum(): number {
    return this._clan?.nMaxMember ?? 0;
  }
  get CP(): number {
    return Number(this._clan?.totalScoreVal ?? 0);
  }
  /** Of its members, on average. */
  get AvScore(): number {
    return this.nowNum ? Math.floor(this.CP / this.nowNum) : 0;
  }
  get GuildTaskValPerWeek(): number {
    return Number(this._clan?.totalGuildtaskVal ?? 0);
  }

  isMaster(): boolean {
    return this.ClanId !== 0 && this.ClanPower === ClanJobType.MASTER;
  }

  /** The title of a member. */
  getJobByName(name: string): string {
    return ClanJobType.getJobName(this.memInfo?.msg.find(({ cretName }) => cretName === name)?.power ?? 0);
  }

  /** The player has no guild any more. */
  dispose(): void {
    this._clan = null;
    this._own = null;
    this.memInfo = null;
    this._tellRole();
  }

  /** Whatever knows the role alone asks there. */
  private _tellRole(): void {
    const { role } = MyLogicData;
    role.sv('feature', { ...role.feature, dwGuildId: this.ClanId, szGuildName: this.ClanName });
  }
}
