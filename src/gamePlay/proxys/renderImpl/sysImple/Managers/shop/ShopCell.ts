import { WareCell } from '#game';
import { ShopBuyTip } from './ShopBuyTip';
import type { ShopGoods } from './ShopGoods';

/** Goods of a fixed shelf. */
export class ShopCell extends WareCell<ShopGoods> {
  protected override ask(goods: ShopGoods): void {
    ShopBuyTip.getMe().open(goods);
  }
}
