/*
 * Sets a plot's present land beside the next grade, with name, rest time and yield for both, and
 * asks the server for the improvement. The panel keeps just the plot's number and looks its grade
 * up whenever it draws, so a refresh after the farm's data has changed shows the new grade without
 * a new `Land`.
 */
import { leadToMissing, ManagerBase, SysRef, TimerServer, UIStage } from '#game';
import { farm2UI } from '#views';
import type { Land } from './Farm';
import { Farm } from './Farm';
import { FarmCmd } from './FarmCmd';
import { FarmReqType } from './FarmReqType';

/** Makes a plot's land better: it brings more and rests less. */
export class LandUpPanel extends ManagerBase<farm2UI> {
  private _plot = 0;

  constructor() {
    super(farm2UI);
  }

  /** With `refresh` the open panel shows its plot as it is now. */
  showMe(land: Land | null, refresh = false): void {
    if (land) this._plot = land.fieldindex;
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnDone.on('click', this, this._improve);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _grade(): number {
    return SysRef.farmManager.farm.land(this._plot)?.fieldlandindex ?? 1;
  }
  /**
   * Null above the last grade; `_render` then shows `boxFull` in place of `boxUp`.
   */
  private get _next() {
    return Farm.gradeOf(this._grade + 1);
  }

  private _render(): void {
    const { _ui } = this;
    const { _grade: grade, _next: next } = this;
    const now = Farm.gradeOf(grade);
    _ui.boxUp.visible = next !== null;
    _ui.boxFull.visible = next === null;
    const show = (of: typeof now, side: 'Cur' | 'Next'): void => {
      if (!of) return;
      _ui[`labQua${side}`].text = of.name;
      _ui[`labCd${side}`].text = TimerServer.formatByMiniSec('[hh]:[mm]:[ss]', of.cd, true);
      _ui[`labGet${side}`].text = `${of.rate}%`;
      // Grades count from 1 and the pictures from 0: grade 2 takes `beds[1]`, which is farmBed2.
      _ui[`imgLand${side}`].skin = beds[of.index - 1];
    };
    show(now, 'Cur');
    show(next, 'Next');
    if (next?.cost[0]) _ui.boxCost.setItem(next.cost[0], { source: 'LandUpPanel' });
  }

  private _improve(): void {
    leadToMissing((this._next?.cost ?? []).map(({ type: id, value: count }) => ({ id, count })));
    // Noted before the request leaves, so that the manager already knows the plot when the answer
    // comes.
    SysRef.farmManager.upLand = this._plot;
    this.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.UP_LAND, parm1: this._plot });
  }
}

const beds = [
  'ui/farm/farmBed1.webp',
  'ui/farm/farmBed2.webp',
  'ui/farm/farmBed3.webp',
  'ui/farm/farmBed4.webp',
  'ui/farm/farmBed5.webp',
] as const;
