/*
 * Shows a merchant's goods and remembers which ones were offered. The goods come in through
 * openWidthGoods, which redraws an open panel or opens a closed one; afterOpen then draws them and
 * has the merchant speak.
 */
import type { MythGoods } from '#game';
import { ManagerBase, StrTools, UIStage } from '#game';
import { dreamlandshopUI } from '#views';
import { speakUp } from './speakUp';

const WORDS = 21; // 道友留步。我这里有几样难得的宝贝，别处可寻不到，要不要看看？

/** A merchant on the way shows a few things. */
export class FRiftMerchantPanel extends ManagerBase<dreamlandshopUI> {
  private _offer: readonly MythGoods[] = [];
  private _goods: readonly MythGoods[] = [];

  constructor() {
    super(dreamlandshopUI);
  }

  /** After a purchase the list holds all goods: only those of this offer stay. */
  openWidthGoods(goods: readonly MythGoods[], filterByOld = false): void {
    const isOffered = ({ insData }: MythGoods): boolean =>
      this._offer.some((old) => `${old.insData.i64Id}` === `${insData.i64Id}`);
    // An offer of 7 and 8 turns a later list of 5, 7, 8 into 7, 8. With no offer remembered the
    // whole list is shown. A filtered call leaves the offer as it was.
    this._goods = filterByOld && this._offer.length ? goods.filter(isOffered) : goods;
    if (!filterByOld) this._offer = goods;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnReturn.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    const { imgContent, labDesc } = this._ui;
    speakUp(imgContent, labDesc, StrTools.formatHTMLById(WORDS));
  }

  private _render(): void {
    this._ui.listGoods.array = [...this._goods];
  }
}
