/*
 * Holds the main window of the contest and passes its messages on. Server messages about battles
 * and guesses become local notices, which the tabs follow, and answers to requests open the panel
 * that they belong to. The sync of the status drives the red dot for signing up and the entry
 * page, while the notice `CHNAGE_VIEW`, sent by the battle tab, tells whether the contest runs and
 * which tab fits. `_status` and `_runs` are kept while the window is closed, so that it opens at
 * the right tab.
 */
import type { Sprite } from '#engine';
import { afterTables, isWanted, ManagerBase, RDBinder, RDType, SendMsgTools, SysRef } from '#game';
import type {
  pbCampSupremeChampionStatusSync,
  pbCampSupremeOperate,
  pbCampSupremeSendPrize,
  pbCampSupremeStatusSync,
} from '#netData';
import { zhenyingzhizunzhuUI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { CampSupremeParameter } from './CampSupremeParameter';
import { tellGuessReward } from './guessReward';
import { SBGuessRecord } from './SBGuessRecord';
import { SupremeBatRank } from './SupremeBatRank';
import { SupremeMyracePanel } from './SupremeMyracePanel';
import { FUNCTION, OpenStatus, SupremeAsk } from './supremeRules';

const PRIZE = '本届阵营至尊的奖励已经送到信箱';
const SIGN_UP_DOT = RDType.genType(FUNCTION, 0, 0);

/** The contest for the supreme of each camp: signing up, its battles, and those who have won. */
export class FactionSuremeManager extends ManagerBase<zhenyingzhizunzhuUI> {
  static override readonly FUN_ID = FUNCTION;
  private _status: pbCampSupremeStatusSync | null = null;
  private _runs = false;

  constructor() {
    super(zhenyingzhizunzhuUI);
  }

  protected override initManager(): void {
    this.follow({
      baseLoadingOk: () => CampSupremeParameter.init(),
      [CampSupremeCmd.STATUS_SYNC]: this._told,
      [CampSupremeCmd.OPERATE]: this._answered,
      [CampSupremeCmd.SEND_PRIZE]: afterTables(this._rewarded),
      // The battle tab follows this notice and takes its current pairing from the stages.
      [CampSupremeCmd.SYNC_BATTLE]: ({ stageInfo }) => SysRef.sendCall(CampSupremeCmd.CHANMPION_CHANGE, stageInfo),
      [CampSupremeCmd.SYNC_GUESS]: (guess) => SysRef.sendCall(CampSupremeCmd.GUESS_CHANGE, guess),
      [CampSupremeCmd.CHNAGE_VIEW]: this._changeView,
    });
  }

  get View(): zhenyingzhizunzhuUI | null {
    // Null as long as no view is loaded; `NowViewType` then falls back to the entry tab.
    return this.uiLoader?.view ?? null;
  }
  get SeasonIndex(): number {
    return this._status?.seasonindex ?? 0;
  }
  get status(): pbCampSupremeStatusSync | null {
    return this._status;
  }
  get NowViewType(): number {
    return this.View?.tabSupremeB.selectedIndex ?? CampSupremeParameter.ENTRY;
  }

  showView(type: number): void {
    // A closed window needs no switch, as `preOpen` picks the tab on opening.
    if (this.isOpen) this._ui.tabSupremeB.selectedIndex = type;
  }

  protected override boxFor(page: ManagerBase): Sprite {
    const { boxBattle, boxEntry, boxRank } = this._ui;
    // Any page that is neither the entry nor the battle tab lands in the rank box.
    return page === SysRef.supremeEntry ? boxEntry : page === SysRef.supremeBattle ? boxBattle : boxRank;
  }

  protected override initPanel(): void {
    RDBinder.bindRD(this._ui.imgTipBase, SIGN_UP_DOT);
    // The dot of the second tab hangs on the left guess alone. That is enough, because
    // `SupremeBattle.refreshGuess` sets left and right alike.
    RDBinder.bindRD(this._ui.imgTipFriend, RDType.ZHENYING_JINGCAI_LEFT);
  }

  protected override preOpen(): void {
    this._ui.tabSupremeB.selectedIndex = this._runs ? CampSupremeParameter.BATTLE : CampSupremeParameter.ENTRY;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.MainUI });
  }

  protected override afterClose(): void {
    super.afterClose();
    // The counterpart of the `MainUI` request in `afterOpen`: the server hears of both opening and
    // leaving.
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.LeaveUI });
  }

  private _told(status: pbCampSupremeStatusSync): void {
    const before = this._status;
    // Stored before the refreshes below, so that whoever reads `status` or `SeasonIndex` from
    // there gets the latest. The first message has nothing before it and so counts as a change.
    this._status = status;
    // With the season the supremes change, and with each day of signing up the date of the next one.
    if (before?.seasonindex !== status.seasonindex || before.status !== status.status)
      SysRef.supremeTopInfo.refreshView();
    // Both must hold: the function is available to the player, and signing up is open. Any other
    // status, such as having signed up, puts the dots out.
    const canSignUp = SysRef.funcopenManager.sysAvailable(FUNCTION) && status.status === OpenStatus.OPEN;
    for (const dot of [SIGN_UP_DOT, 1000 * FUNCTION]) RDBinder.invite(this, dot, canSignUp);
    SysRef.supremeEntry.render();
  }

  private _answered({ battleinfo, operate, rankinfo, ret }: pbCampSupremeOperate): void {
    // Leaving is told by the same request.
    const isDue = (panel: ManagerBase): boolean => this.isOpen && isWanted(CampSupremeCmd.OPERATE, panel);
    const ranking = SupremeBatRank.getMe();
    const fights = SupremeMyracePanel.getMe();
    const guesses = SBGuessRecord.getMe();
    // An error is told whatever was asked. The other answers open a panel only if it is still due,
    // so one that arrives after the window has closed brings nothing up. Answers about the bracket
    // aren't handled here; `SupremeBatGroup` and `SupremeBattle` follow the same message
    // themselves.
    if (ret) SendMsgTools.msgByOper(CampSupremeCmd.OPERATE, ret);
    else if (operate === SupremeAsk.Rank && rankinfo && isDue(ranking)) ranking.showPanel(rankinfo);
    else if (operate === SupremeAsk.MyAllFight && isDue(fights)) fights.showFights(battleinfo);
    else if (operate === SupremeAsk.GuessHistory && isDue(guesses)) guesses.OpenPanel(battleinfo);
  }

  private _rewarded({ stage, type }: pbCampSupremeSendPrize): void {
    // A type other than 0 means the prize of the contest itself; 0 means a guess, whose reward
    // depends on the stage.
    if (type) SendMsgTools.message(PRIZE);
    else tellGuessReward(stage);
  }

  /** As it begins and ends the window follows. Whoever reads the ranks goes on. */
  private _changeView({ stage }: pbCampSupremeChampionStatusSync): void {
    const runs = stage !== CampSupremeParameter.WAIT;
    // The notice comes with each sync of the state, but only the step between waiting and running
    // matters. Without this check a change of round would throw the player back from the tab they
    // had chosen. `_runs` starts as false, so a first message that still waits does nothing.
    if (runs === this._runs) return;
    // Kept even while the window is closed, since `preOpen` reads it.
    this._runs = runs;
    SysRef.limitFunPanel.setVis(runs, this, FUNCTION, 0);
    const { BATTLE, ENTRY, RANK } = CampSupremeParameter;
    if (this.isOpen && this.NowViewType !== RANK) this.showView(runs ? BATTLE : ENTRY);
  }
}
