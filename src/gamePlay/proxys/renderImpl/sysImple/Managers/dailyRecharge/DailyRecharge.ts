/*
 * Keeps the last 28.147 message as its state and derives the day's gifts from it and the table.
 * Each such message lights or clears the dots and redraws the panel if it is open; opening draws
 * from the same state. Amounts stay in fen until they are put into words.
 */
import {
  canClaim,
  claimPlace,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
} from '#game';
import type { stDailyRechargeSync } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { meirileichongUI } from '#views';
import type { DailyGift } from './DailyRechargeCell';
import { DailyRechargeTpl } from './DailyRechargeTpl';
import { dayOf } from './dayOf';

const PAID_TODAY = 67624000; // 今日已充&0&
const YUAN = 100;

/** Gifts for all that is paid on a day. */
export class DailyRecharge extends ManagerBase<meirileichongUI> {
  /**
   * Null until the first message, which counts as nothing paid and nothing claimed.
   */
  private _state: stDailyRechargeSync | null = null;

  constructor() {
    super(meirileichongUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '28.146': ({ errcode }) => errcode && SendMsgTools.msgByOper('28.146', errcode),
      '28.147': this._told,
    });
  }

  /** Those to claim first, those that were claimed last. */
  get gifts(): readonly DailyGift[] {
    const { infos = [], rmb = 0 } = this._state ?? {};
    const rows = TplTable.getTbl(DailyRechargeTpl).getFlattenList();
    const day = dayOf(
      MyLogicData.data.openSrvDay,
      rows.map(({ daysOpen }) => daysOpen),
    );
    // With 600 fen paid, a gift for 600 has canGet and one for 3000 has not. canGet stays true
    // after a claim, so hasGet has to be looked at too. Equal places fall back to the table's
    // index.
    return rows
      .filter(({ daysOpen, visible }) => daysOpen === day && !visible)
      .map((tpl) => ({ tpl, cnt: rmb, canGet: rmb >= tpl.rechargeNum, hasGet: infos.includes(tpl.index) }))
      .toSorted((a, b) => claimPlace(a) - claimPlace(b) || a.tpl.index - b.tpl.index);
  }

  protected override afterOpen(): void {
    // The picture belongs to the frame's view and not to this panel, so closing has to hide it
    // again.
    SysRef.daychargeFrame.view.imgDayRecharge.visible = true;
    this._render();
  }

  protected override afterClose(): void {
    SysRef.daychargeFrame.view.imgDayRecharge.visible = false;
  }

  private _told(state: stDailyRechargeSync): void {
    this._state = state;
    const waits = this.gifts.some(canClaim);
    // FRAME_DOTS is declared below the class, which works because this runs only after the module
    // has loaded.
    for (const dot of [RDType.DAILY_RECHARGE, ...FRAME_DOTS]) RDBinder.sendTip(this, dot, waits);
    if (this.isOpen) this._render();
  }

  private _render(): void {
    // 600 fen become 6 yuan before the platform turns them into its own money.
    const yuan = PfApi.getMe().rmb2PFMoneyDesc((this._state?.rmb ?? 0) / YUAN);
    this._ui.labSum.text = StrTools.getLocalText(PAID_TODAY, [yuan]);
    this._ui.listGift.array = this.gifts;
  }
}

/** Of the frame's tab, and of its icon. */
const FRAME_DOTS = [423, 429];
