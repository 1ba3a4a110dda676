/*
 * Shows one plea for help as a row with name, floor, portrait and countdown, and lets the player
 * answer it. Setting dataSource fills the row and starts the timer. Ticks write the time left, and
 * a countdown that has run out asks overlordAssist to refresh its list by the plea's onlyid.
 */
import { Box } from '#engine';
import { FeatureTool, SysRef, TimerCountMode, TimerServer } from '#game';
import type { pbOverlordPagodaAssistInfo } from '#netData';

const SECOND = 1000;
const FIRST = '[hh]:[mm]:[ss]';
const DAYS = '[day]天[hh]小时';
const HOURS = '[hh]小时[mm]分钟';
const MINUTES = '[mm]分钟[ss]秒';

/** Somebody who asks for help, and how long they still do. */
export class OverLordAssistBox extends Box<pbOverlordPagodaAssistInfo> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, FIRST, this);

  protected override onAwake(): void {
    super.onAwake();
    this._timer.timerListener = (left, text) => this._tick(left, text);
    this.nodes.btnAssist.on('click', this, () => {
      SysRef.overlordPagoda.assist(this.dataSource!);
      SysRef.overlordAssist.sendRed();
    });
  }

  override set dataSource(plea: pbOverlordPagodaAssistInfo | null) {
    super.dataSource = plea;
    if (!plea) return;
    this.nodes.labName.text = plea.szname;
    this.nodes.labFloor.text = `困在第${plea.floor}层`;
    const player = this.nodes.boxPlayer;
    if (player) {
      FeatureTool.setPortrait(player.nodes.imgPort, player.nodes.imgBorder, plea.headid, plea.headframeid);
      player.nodes.labLev.text = `${plea.lev}`;
    }
    // Why it isn't there stands above the list.
    this.nodes.btnAssist.visible = plea.floor <= SysRef.overlordPagoda.floor;
    this._count(plea.timeval * SECOND);
  }

  override get dataSource(): pbOverlordPagodaAssistInfo | null {
    return super.dataSource;
  }

  /**
   * Zero ends the plea at once, without waiting for a tick. disMode is reset because ticks change
   * it, so a reused row would otherwise start in the format that the last countdown ended with.
   */
  private _count(ms: number): void {
    this.nodes.labTickAct.visible = ms !== 0;
    this._timer.disMode = FIRST;
    if (ms > 0) this._timer.startCount(ms);
    else this._end();
  }

  private _tick(left: number, text: string): void {
    this.nodes.labTickAct.text = left > 0 ? text : '';
    const { oneDay, oneHour } = TimerServer;
    // The text of this tick is already formatted, so the choice can only show in a later one.
    // Exactly oneDay left gives HOURS, since the comparison is strict.
    this._timer.disMode = left > oneDay ? DAYS : left > oneHour ? HOURS : MINUTES;
    if (left <= 0) this._end();
  }

  private _end(): void {
    this._timer.stopCount();
    SysRef.overlordAssist.refreshList(this.dataSource!.onlyid);
  }
}
