/*
 * Offers one paid pack in a small window and hands it to the payment flow when the player taps
 * buy. showMe stores its four values before it opens the window, because afterOpen draws from
 * them. The pack's row is looked up by id on each use, so an unknown id leaves the price empty,
 * and a tap then just closes the window.
 */
import type { ItemEntry } from '#game';
import { EconomySrv, ManagerBase, ReChargeTpl, StrTools, UIStage } from '#game';
import { tishigoumaiUI } from '#views';

const FOR_YUAN = 673; // &0&元购买
const SOLD_OUT = 64906003; // 已售罄

/** Offers the gift that gives another choice. */
export class QianChouBuy extends ManagerBase<tishigoumaiUI> {
  private _award: readonly ItemEntry[] = [];
  private _buyId = 0;
  private _text = '';
  private _isLeft = true;

  constructor() {
    super(tishigoumaiUI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** `text` is rich. Without `isLeft` it can no longer be bought. */
  showMe(award: readonly ItemEntry[], buyId: number, text = '', isLeft = true): void {
    this._award = award;
    this._buyId = buyId;
    this._text = text;
    this._isLeft = isLeft;
    this.openMe();
  }

  private get _goods(): ReChargeTpl | null {
    return ReChargeTpl.queryByID(this._buyId);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnBuy.on('click', this, () => {
      // Taken before the window closes, so the payment goes to the pack that was on show.
      const { _goods } = this;
      this.closeMe();
      if (_goods) EconomySrv.gotoPrepay(_goods);
    });
  }

  protected override afterOpen(): void {
    const { btnBuy, htmlDesc, listRwd } = this._ui;
    listRwd.array = this._award;
    htmlDesc.innerHTML = this._text;
    const price = this._goods ? StrTools.getLocalText(FOR_YUAN, [this._goods.needMoney]) : '';
    btnBuy.label = this._isLeft ? price : StrTools.getLocalText(SOLD_OUT);
    btnBuy.disabled = !this._isLeft;
  }
}
