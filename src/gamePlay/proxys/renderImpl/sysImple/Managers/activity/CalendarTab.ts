/*
 * Shows a calendar event and keeps its guest in step with the last day. The days are derived from
 * the sub rows at each reading, so the panel and the red dot both follow the current claims.
 * Rendering hands them to the view, then lets the guest in or out when that has changed; closing
 * resets this for the next opening.
 */
import type { View } from '#engine';
import { canClaim } from '#src/game/orv/render/sysTools/utils/claims';
import { ItemTool } from '../item/ItemTool';
import type { ActFrameManager } from './ActFrameManager';
import { ActivityImpl } from './ActivityImpl';
import type { GiftDay } from './GiftDay';
import type { GiftDays } from './GiftDays';
import type { Doorstep } from './stepIn';
import { stepIn } from './stepIn';

/** Ms. */
const DAY = 86_400_000;

type CalendarView = View & Doorstep & { readonly days: GiftDays };

/** An event of seven days that each bring something; its scene is a `CalendarPage`. */
export class CalendarTab<V extends CalendarView = CalendarView> extends ActivityImpl<V> {
  /** The guest has come in. */
  private _isIn = false;

  constructor(type: number, subType: number, master: ActFrameManager, uiClass: new () => V) {
    super(type, subType, master, uiClass);
  }

  get days(): readonly GiftDay[] {
    // Days are numbered by the order of the rows, from 1, while claims go by `subID`.
    return this._subTpls.map((tpl, i) => ({
      tpl,
      day: i + 1,
      item: ItemTool.splitAsItem(tpl.rwd0),
      canGet: this.isCanGet(tpl.subID),
      hasGet: this.isGot(tpl.subID),
    }));
  }

  /** Something waits to be claimed. */
  get waits(): boolean {
    return this.days.some(canClaim);
  }

  protected override afterClose(): void {
    super.afterClose();
    stepIn(this._ui, false, false);
    this._isIn = false;
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    // The day under way is not counted: 2.3 days round up to 3 and show 2, and less than a day
    // shows 0.
    _ui.days.daysLeft = Math.max(0, Math.ceil(this.restTime / DAY) - 1);
    _ui.days.dataSource = this.days;
    const { isLast } = _ui.days;
    // Acts only on a change, so that a later render does not bring the guest in again.
    if (isLast !== this._isIn) stepIn(_ui, isLast, isLast && this.waits);
    this._isIn = isLast;
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.waits);
  }
}
