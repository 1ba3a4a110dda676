import { BuyTip, SysRef } from '#game';
import { ShopCmd } from './ShopCmd';
import type { ShopGoods } from './ShopGoods';

/** Buys from the fixed shelves. */
export class ShopBuyTip extends BuyTip<ShopGoods> {
  protected override buy({ tpl }: ShopGoods, num: number): void {
    SysRef.sendRpcNotice(ShopCmd.REQ_BUY_ITEM, { shoptype: tpl.type, index: tpl.id, num });
  }
}
