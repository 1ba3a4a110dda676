import { EndTimerType, PageFrame, SysRef, Time, TimerCountMode, TimerServer, TplTable } from '#game';
import { bazhezhitazhuUI } from '#views';
import { OverlordRotTpl } from './OverlordRotTpl';

/** The window around the overlord tower and its contest. */
export class OverLordPagodaMan extends PageFrame<bazhezhitazhuUI> {
  static override readonly FUN_ID = 119;
  protected override readonly bar = 'tabTask';

  /** How long the season runs stands above the tower in the city. */
  private readonly _season = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(bazhezhitazhuUI);
    this._season.timerListener = (rest) =>
      SysRef.actEntranceManager.setEndTime(EndTimerType.OVERLORD, TimerServer.getDownStrBySec2(rest));
  }

  get UI(): bazhezhitazhuUI {
    return this._ui;
  }

  /** The mode is unlocked, and a season runs. */
  get actIsOpen(): boolean {
    return SysRef.funcopenManager.sysAvailable(this.FUN_ID) && SysRef.overlordPagoda.fighting;
  }

  /** Ms left in the season. */
  get leftTime(): number {
    return Math.max(0, SysRef.overlordPagoda.endsAt - Time.nowMs);
  }

  /** The season or what opens the tower has changed. */
  seasonChanged(): void {
    this._season.startCount(this.actIsOpen ? this.leftTime : 0);
  }

  /** A robot of the rankings. */
  getTpl(id: number): OverlordRotTpl | null {
    return TplTable.getTbl(OverlordRotTpl).getTplInfo(id);
  }

  /** There is a contest to go to. */
  get hasContest(): boolean {
    return this._ui.tabTask.items.filter(({ visible }) => visible).length > 1;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.tabTask.on('select', this, this._renderTabs);
  }

  override refreshTabs(): void {
    super.refreshTabs();
    this._renderTabs();
  }

  /** They lead back to the tower, which has a door of its own to the contest. */
  private _renderTabs(): void {
    const { tabTask } = this._ui;
    tabTask.visible = this.hasContest && tabTask.selectedIndex > 0;
  }
}
