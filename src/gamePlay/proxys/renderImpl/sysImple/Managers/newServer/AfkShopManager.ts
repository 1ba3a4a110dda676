import type { ActFrameManager } from '#game';
import { ActivityImpl, canPay, isSoldOut } from '#game';
import { duihuan1UI } from '#views';
import { afkWares, showCoins } from './afkWares';

/** The shelf of an exchange by itself, above its window. */
export class AfkShopManager extends ActivityImpl<duihuan1UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, duihuan1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ updateBagWealth: this.renderPanel });
  }

  /** What can be had, by the last answer. */
  get wares() {
    return afkWares(this._subTpls, this._info);
  }
  get hasOffer(): boolean {
    return this.wares.some((ware) => !isSoldOut(ware) && canPay(ware));
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnClose.on('click', this, this.closeMe);
  }

  protected override renderPanel(): void {
    const { wares, _ui } = this;
    _ui.listItem.array = wares;
    showCoins(_ui, wares[0]?.cost.type);
  }
}
