import { UIStage } from '#game';
import { shop5UI } from '#views';
import { RandShopView } from './RandShopView';
import { ShopType } from './ShopType';
import { showFace } from './shopFace';
import { showPurse } from './showPurse';

/** A window of its own, for whoever leads to one random shop. */
export class RandShopPanel extends RandShopView<shop5UI> {
  constructor() {
    super(shop5UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFree(this);
  }

  protected override renderPanel(): void {
    super.renderPanel();
    if (!this.isOpen || !this._tpl) return;
    const { cost1, cost2, ptTab, tabName } = this._tpl;
    showFace(this._ui, ShopType.POINT, tabName, ptTab);
    showPurse(this._ui, cost1 || cost2);
  }
}
