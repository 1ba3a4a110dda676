/*
 * Lists goods with the least bought first, and shows a notice when there are none. The sort works
 * on a copy, so the caller's list keeps its order: bought counts of 0, 1, 0 are shown as 0, 0, 1.
 */
import type { MythGoods } from '#game';
import { ManagerBase, UIStage } from '#game';
import { dreamlandshop1UI } from '#views';

/** All that merchants have offered in this round. */
export class FRiftShopPanel extends ManagerBase<dreamlandshop1UI> {
  private _goods: readonly MythGoods[] = [];

  constructor() {
    super(dreamlandshop1UI);
  }

  openWidthGoods(goods: readonly MythGoods[]): void {
    this._goods = goods;
    // A closed panel needs no drawing here, as afterOpen does it.
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    const { labNoGoodsTip, listGoods } = this._ui;
    // What is left comes first.
    listGoods.array = this._goods.toSorted((a, b) => a.bought - b.bought);
    labNoGoodsTip.visible = this._goods.length === 0;
  }
}
