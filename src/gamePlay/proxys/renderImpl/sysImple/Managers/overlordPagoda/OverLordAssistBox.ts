import { Box, Label, Picture } from '#engine';
import { FeatureTool, SysRef, TimerCountMode, TimerServer } from '#game';
import type { pbOverlordPagodaAssistInfo } from '#netData';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { PagodaAsk } from './pagodaRules';

const SECOND = 1000;
const FIRST = '[hh]:[mm]:[ss]';
const DAYS = '[day]天[hh]小时';
const HOURS = '[hh]小时[mm]分钟';
const MINUTES = '[mm]分钟[ss]秒';

/** Somebody who asks for help, and how long they still do. */
export class OverLordAssistBox extends Box<pbOverlordPagodaAssistInfo> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, FIRST);

  protected override onAwake(): void {
    super.onAwake();
    this._timer.timerListener = (left, text) => this._tick(left, text);
    this.getChildByName('btnAssist')!.on('click', this, () => {
      const { onlyid: parm1, platid: parm2 } = this.dataSource!;
      SysRef.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA, { nType: PagodaAsk.ASSIST, parm1, parm2 });
      SysRef.overlordAssist.sendRed();
    });
  }

  override set dataSource(plea: pbOverlordPagodaAssistInfo | null) {
    super.dataSource = plea;
    if (!plea) return;
    this.getChildByName('labName', Label)!.text = plea.szname;
    this.getChildByName('labFloor', Label)!.text = `困在第${plea.floor}层`;
    const player = this.getChildByName('boxPlayer');
    if (player) {
      player.getChildByName('imgPort', Picture)!.skin = FeatureTool.getIcon(plea.headid);
      FeatureTool.setCosPortBorder(player.getChildByName('imgBorder', Picture)!, plea.headframeid);
      player.getChildByName('labLev', Label)!.text = `${plea.lev}`;
    }
    this.getChildByName('btnAssist')!.disabled = plea.floor > SysRef.overlordPagoda.floor;
    this._count(plea.timeval * SECOND);
  }

  override get dataSource(): pbOverlordPagodaAssistInfo | null {
    return super.dataSource;
  }

  private _count(ms: number): void {
    this.getChildByName('labTickAct')!.visible = ms !== 0;
    this._timer.disMode = FIRST;
    if (ms > 0) this._timer.startCount(ms);
    else this._end();
  }

  private _tick(left: number, text: string): void {
    this.getChildByName('labTickAct', Label)!.text = left > 0 ? text : '';
    const { oneDay, oneHour } = TimerServer;
    this._timer.disMode = left > oneDay ? DAYS : left > oneHour ? HOURS : MINUTES;
    if (left <= 0) this._end();
  }

  private _end(): void {
    this._timer.stopCount();
    SysRef.overlordAssist.refreshList(this.dataSource!.onlyid);
  }
}
