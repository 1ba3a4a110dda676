import { WareCell } from '#game';
import { neighbours } from './neighbours';
import { ShopBuyTip } from './ShopBuyTip';
import type { ShopGoods } from './ShopGoods';
import { ShopType } from './ShopType';

/** Goods of a fixed shelf. */
export class ShopCell extends WareCell<ShopGoods> {
  protected override ask(goods: ShopGoods): void {
    if (goods.tpl.type === ShopType.AD) neighbours.adManager?.watchFor(goods.tpl.id);
    else ShopBuyTip.getMe().open(goods);
  }
}
