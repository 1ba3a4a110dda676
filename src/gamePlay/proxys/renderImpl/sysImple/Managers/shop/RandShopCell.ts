import { WareCell } from '#game';
import { RandShopTip } from './RandShopTip';
import type { RandGoods } from './randShops';

/** A slot of a random shop. */
export class RandShopCell extends WareCell<RandGoods> {
  protected override ask(goods: RandGoods): void {
    RandShopTip.getMe().open(goods);
  }
}
