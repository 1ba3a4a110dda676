/*
 * Asks the player to pay items for the next place, then runs the action that opens it. Price and
 * action are stored before the window opens, and a place further on is refused with a message
 * instead.
 */
import type { ItemEntry } from '#game';
import { ManagerBase, MyLogicData, SendMsgTools, SysRef, UIStage } from '#game';
import { kaiqitishiUI } from '#views';
import type { LevStateUnlockTpl } from './LevStateUnlockTpl';
import { RealmAsk } from './RealmAsk';

const EARLIER_FIRST = 1834; // 请先解锁前面的位置

/** Opens a place for items. */
export class LevStateUnlock extends ManagerBase<kaiqitishiUI> {
  private _price: ItemEntry | null = null;
  private _open: (() => void) | null = null;

  constructor() {
    super(kaiqitishiUI);
  }

  setLockInfo({ camp, reqItem }: LevStateUnlockTpl): void {
    // Just the first item of the row is shown and checked. The place counts as the next one here,
    // so the caller has to pass the row of that place.
    this.ask(reqItem[0], () => SysRef.levState.request(RealmAsk.UNLOCK, [camp]), true);
  }

  /** Only the next place can be opened. */
  ask(price: ItemEntry, open: () => void, isNext: boolean): void {
    if (!isNext) {
      SendMsgTools.messageLocalText(EARLIER_FIRST);
      return;
    }
    this._price = price;
    this._open = open;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnItem.on('click', this, () => {
      const { _open: open, _price: price } = this;
      // Being short leaves window and action as they are, so the player can fetch the items and
      // click again.
      if (price && MyLogicData.isNotEnough([price], true)) return;
      this._open = null;
      this.closeMe();
      open?.();
    });
  }

  protected override afterOpen(): void {
    if (this._price) this._ui.boxCost.setItem(this._price);
  }
}
