import type { ManagerBase } from '#game';
import { MyLogicData, neighboursOf, PageFrame, RDBinder, RDType, ServerDate, SysRef, UIStage } from '#game';
import type { DailyClanBossSync } from '#netData';
import { clanLeaderUI } from '#views';
import { ClanLeaderCmd } from './ClanLeaderCmd';
import { ClanLeaderTpl } from './ClanLeaderTpl';
import { BATTLES } from './leaderRules';

const FUNCTION = 208;
const AUCTION = 206;
const dots = () => [RDType.CLAN, RDType.CLAN_SECRET, RDType.genType(1, 98, 1), RDType.genType(1, 5, 0)];

const guild = neighboursOf<{ readonly clanManager: ManagerBase; readonly myClanData: { readonly ClanName: string } }>();

/** The window around the chieftain and the auction of what it leaves. */
export class ClanLeaderManager extends PageFrame<clanLeaderUI> {
  protected override readonly bar = 'tabLeaderMarket';
  readonly allChallengeCount = BATTLES;
  private _sync: DailyClanBossSync | null = null;
  /** Server second of the next opening or closing. */
  private _turn = 0;

  constructor() {
    super(clanLeaderUI);
  }

  protected override initManager(): void {
    this.follow({
      [ClanLeaderCmd.RET_CLAN_DEADER]: this._told,
      funcConditionInited: this.checkTip,
      clanupdated: this.checkTip,
      '6.1': this.closeMe,
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFriend(this, guild.clanManager);
  }

  get dailyClanBossSync(): DailyClanBossSync | null {
    return this._sync;
  }
  /** Who comes today. */
  get leaderTpl(): ClanLeaderTpl | null {
    return ClanLeaderTpl.queryByWeek(new ServerDate(MyLogicData.data.srvSysMS).weekday);
  }
  get isOpening(): boolean {
    return this._sync?.isOpen ?? false;
  }
  get lastChallengeCount(): number {
    return Math.max(0, this.allChallengeCount - (this._sync?.challengeCount ?? 0));
  }
  /** Seconds until the chieftain comes or goes. */
  get restSec(): number {
    return Math.max(0, this._turn - MyLogicData.data.srvSysSec);
  }
  get canFight(): boolean {
    return this.isOpening && this.lastChallengeCount > 0;
  }

  /** For those who may meet the chieftain, or bid for what it leaves. */
  override beforeOpen(): boolean {
    const { funcopenManager } = SysRef;
    return funcopenManager.sysAvailable(AUCTION) || funcopenManager.panelCanOpen(FUNCTION, true);
  }

  checkTip(): void {
    if (!SysRef.funcopenManager.sysAvailable(FUNCTION)) return;
    for (const dot of dots()) RDBinder.invite(this, dot, this.canFight && guild.myClanData.ClanName !== '');
  }

  private _told(sync: DailyClanBossSync): void {
    this._sync = sync;
    this._turn = MyLogicData.data.srvSysSec + sync.startSec;
    this.checkTip();
    SysRef.clanLeaderPage.renderPanel();
  }
}
