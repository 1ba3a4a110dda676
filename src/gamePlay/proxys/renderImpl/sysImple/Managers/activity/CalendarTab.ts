import type { View } from '#engine';
import { ItemTool } from '../item/ItemTool';
import type { ActFrameManager } from './ActFrameManager';
import { ActivityImpl } from './ActivityImpl';
import type { GiftDay } from './GiftDay';

type CalendarView = View & { readonly days: { dataSource: readonly GiftDay[] } };

/** An event of seven days that each bring something; its scene is a `CalendarPage`. */
export class CalendarTab<V extends CalendarView = CalendarView> extends ActivityImpl<V> {
  constructor(type: number, subType: number, master: ActFrameManager, uiClass: new () => V) {
    super(type, subType, master, uiClass);
  }

  get days(): readonly GiftDay[] {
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
    return this.days.some(({ canGet, hasGet }) => canGet && !hasGet);
  }

  protected override renderPanel(): void {
    this._ui.days.dataSource = this.days;
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.waits);
  }
}
