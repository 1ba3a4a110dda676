/*
 * Offers the packs of one day while both the server and the host allow it. Each 28.134 message
 * replaces the state, switches the entrance button, and then closes the panel or redraws it. The
 * gifts getter joins that state with the table whenever it is asked.
 */
import { BtnID, ManagerBase, MyLogicData, SysRef, TplTable, UIStage } from '#game';
import type { stZhuanshuGiftSync } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { zhuanshulibaoUI } from '#views';
import { dayOf, lastOf } from './dayOf';
import type { QQGift } from './QQGiftBox';
import { QQGiftTpl } from './QQGiftTpl';

/** Packs that only one host sells. */
export class QQGiftManager extends ManagerBase<zhuanshulibaoUI> {
  /**
   * Null until the server speaks, which keeps the window shut.
   */
  private _state: stZhuanshuGiftSync | null = null;

  constructor() {
    super(zhuanshulibaoUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({ '28.134': this._told, '28.29': this.closeMe });
  }

  /** Those of the last day that has any. */
  get gifts(): readonly QQGift[] {
    const rows = TplTable.getTbl(QQGiftTpl).getFlattenList();
    const days = rows.map((row) => row.day);
    const day = lastOf(dayOf(MyLogicData.data.openSrvDay, days), days);
    // A pack missing from the state counts as bought 0 times. With a limit of 2, a count of 1
    // leaves it for sale and 2 marks it as bought.
    return rows
      .filter((row) => row.day === day)
      .map(({ desc, index, limitCnt, name, prize, rechargeId }) => ({
        desc,
        name,
        prize,
        rechargeId,
        hasGet: Number(this._state?.zsgift.find(({ itemid }) => itemid === index)?.itemcount ?? 0) >= limitCnt,
      }));
  }

  override beforeOpen(): boolean {
    // Refuses to open while it is off, even if something calls openMe directly.
    return this._isOn && super.beforeOpen();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listGift.array = this.gifts;
  }

  private get _isOn(): boolean {
    return !!this._state?.isopen && PfApi.getMe().hasExclusiveGifts;
  }

  private _told(state: stZhuanshuGiftSync): void {
    // Stored first, since _isOn reads it in the lines below.
    this._state = state;
    SysRef.actEntranceManager.setBtnState(BtnID.QQ_EXCLUSIVE_GIFT, this._isOn, this);
    if (!this._isOn) this.closeMe();
    else if (this.isOpen) this._ui.listGift.array = this.gifts;
  }
}
