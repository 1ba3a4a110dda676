/*
 * Shows two opponents side by side with their round, the result so far and, for the player's own
 * match in an open championship, a countdown. Opened plainly it takes the player's match from the
 * championship manager; showInfo puts a given fight in its place until the panel closes. The
 * manager calls refresh when its data changes, and opening the panel does the same.
 */
import type { PointerInput } from '#engine';
import { isDecided, ManagerBase, MyLogicData, PeriodType, SysRef, TimerCountMode, TimerServer, UIStage } from '#game';
import type { pbClFightInfo } from '#netData';
import { guanjunsai2UI } from '#views';
import { roundsText, sidesOf, watch } from './raceSides';

/** Two who meet in the championship: the player's own match, or one of the bracket. */
export class ChapionRacePanel extends ManagerBase<guanjunsai2UI> {
  /** Null shows the player's own. */
  private _versus: pbClFightInfo | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  constructor() {
    super(guanjunsai2UI);
  }

  showInfo(versus: pbClFightInfo): void {
    // Set before opening, since afterOpen renders whatever _fight finds.
    this._versus = versus;
    this.openMe();
  }

  refresh(): void {
    const fight = this._fight;
    if (!fight) return;
    const { _ui } = this;
    const { chapionState, data } = SysRef.chapionShipManager;
    const isOwn = !this._versus;
    const [left, right] = sidesOf(fight);
    _ui.boxLeft.dataSource = left;
    _ui.boxRight.dataSource = right;
    _ui.btnLook.gray = _ui.btnData.gray = !isDecided(fight.winside);
    _ui.labPanelTitle.text = isOwn ? '我的对阵' : '对阵';
    _ui.imgRound.text = PeriodType.getRacePeriod(fight.period);
    // One higher than the fight's own count: round 0 asks for the name of 1.
    _ui.imgGrade.text = PeriodType.getRoundPeriod(fight.round + 1);
    _ui.labRound.text = roundsText(fight);
    _ui.labbg.visible = _ui.labRound.text !== '';
    const isOn = isOwn && !!chapionState?.open;
    const period = isOn ? PeriodType.getRoundPeriodDesc(data?.roundperiod ?? -1) : '本届已落锣';
    _ui.labRoundPeriod.text = isOwn ? period : '';
    _ui.labTime.visible = isOn;
    // The server's clock counts, not the device's. With 1000 as the end and 940 as now, it runs
    // for 60 × 1000 ms; an end already past gives 0.
    if (isOn && data) this._timer.startCount(Math.max(0, data.nextroundperiodtime - MyLogicData.data.srvSysSec) * 1000);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._timer.timerListener = (_, text) => {
      this._ui.labTime.text = text;
    };
  }

  protected override afterOpen(): void {
    this.refresh();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
    // Otherwise the next plain opening would show this fight again instead of the player's own.
    this._versus = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnLook) watch(this._fight, 0);
    if (target === this._ui.btnData) watch(this._fight, 1);
  }

  /**
   * Null while the server has sent no match and none was given; refresh then leaves the panel as
   * it is.
   */
  private get _fight(): pbClFightInfo | null {
    return this._versus ?? SysRef.chapionShipManager.raceInfo[0]?.versusInfo ?? null;
  }
}
