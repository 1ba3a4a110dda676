/*
 * Lists the paid packs of an event and keeps the list up to date. `packs` finds and sorts them
 * anew at each reading, `renderPanel` hands them to the view, and `checkTip` passes the state of
 * the dot to the frame. A changed recharge runs both again through `refreshData`.
 */
import type { Label, View } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { yuanbaochoujiang3UI } from '#views';
import { SysRef } from '../../SysRef';
import { RmbTpl } from '../economy/RmbTpl';
import type { ActFrameManager } from './ActFrameManager';
import { ActivityImpl } from './ActivityImpl';
import { ActivityMainTpl } from './ActivityMainTpl';
import { packsLeft } from './PackCell';

const DAILY = 587; // 今日限购0点重置

type PackView = View & { readonly listGift: { array: readonly { readonly tpl: RmbTpl }[] }; readonly labDesc: Label };

/** An event that sells paid packs: those that name its entry. */
export abstract class ActivityGiftListPanel<V extends PackView = yuanbaochoujiang3UI> extends ActivityImpl<V> {
  constructor(type: number, subType: number, master: ActFrameManager, uiClass: new () => View = yuanbaochoujiang3UI) {
    super(type, subType, master, uiClass as new () => V);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ rechargechanged: this.refreshData });
  }

  /** None of them is free or sold for a currency. */
  override get needsMoney(): boolean {
    const rows = ActivityMainTpl.allOf(this.MAIN_TYPE, this.SUB_TYPE);
    return !rows.some(({ mainID }) => RmbTpl.ofEntry(mainID).length > 0);
  }

  /** What is sold out comes last. */
  protected get packs(): readonly RmbTpl[] {
    // Packs still on sale count as 0 and sold-out ones as 1, so one on sale with order 9 comes
    // before a sold-out one with order 1. `order` decides within both groups. `toSorted` returns a
    // copy and leaves the list of `RmbTpl` untouched.
    return RmbTpl.ofEntry(this.Master.getSubID(this.MAIN_TYPE, this.SUB_TYPE)).toSorted(
      (a, b) => Number(!packsLeft(a)) - Number(!packsLeft(b)) || a.order - b.order,
    );
  }

  protected override renderPanel(): void {
    const { packs } = this;
    this._ui.listGift.array = packs.map((tpl) => ({ tpl }));
    // One pack that resets is enough for the notice: resets of 0, 1 and 0 give 1. The leading 0
    // covers an empty list, for which `Math.max` would return -Infinity, and that counts as true.
    this.showResetInfo(Math.max(0, ...packs.map(({ reset }) => reset)));
  }

  /** When purchases of daily packs begin anew. */
  protected showResetInfo(reset: number): void {
    this._ui.labDesc.text = reset ? StrTools.getLocalText(DAILY) : '';
  }

  /** One of them costs nothing. */
  get tip(): boolean {
    return this.packs.some(({ id }) => SysRef.activityMan.getRechargeTip(id));
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, this.tip);
  }

  refreshData(): void {
    // Recharges are also announced while the panel is closed, when there is nothing to draw.
    if (!this.isOpen) return;
    this.renderPanel();
    this.checkTip();
  }
}
