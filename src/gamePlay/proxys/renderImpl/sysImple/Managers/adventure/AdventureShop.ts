import { ManagerBase, StrTools, UIStage } from '#game';
import type { stSyncRsGoods } from '#netData';
import { yuanzheng5UI } from '#views';
import { GOODS } from './adventureRules';
import { forSale } from './forSale';

const LEAVE = 369; // 离开

/** The pedlar's case, open as long as something is left in it. */
export class AdventureShop extends ManagerBase<yuanzheng5UI> {
  private _shopInfo: stSyncRsGoods | null = null;

  constructor() {
    // The expedition has a view of its own, with buttons that do other things.
    super(yuanzheng5UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '4.38': (goods) => goods.nType === GOODS && this.checkShowGoods(goods) });
  }

  /** Without goods, those of before. */
  checkShowGoods(shopInfo: stSyncRsGoods | null = this._shopInfo): void {
    if (!shopInfo) return;
    if (shopInfo.goods.every(({ bBuy }) => bBuy)) {
      this.closeMe();
      return;
    }
    this._shopInfo = shopInfo;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  /** Whoever has met the pedlar can buy. */
  checkCanBuy(): boolean {
    return true;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnOper.on('click', this, this.closeMe);
    _ui.btnGoto.visible = _ui.labPoints.parent!.visible = false;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    const { btnOper, listGoods } = this._ui;
    listGoods.array = forSale(this._shopInfo);
    btnOper.disabled = false;
    btnOper.label = StrTools.getLocalText(LEAVE);
  }
}
