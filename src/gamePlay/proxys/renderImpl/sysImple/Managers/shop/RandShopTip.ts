import { BuyTip, SysRef } from '#game';
import { RandShopCmd } from './RandShopCmd';
import type { RandGoods } from './randShops';

/** Buys out of a slot. */
export class RandShopTip extends BuyTip<RandGoods> {
  protected override initManager(): void {
    super.initManager();
    // The slot may hold something else now, at another price.
    this.followOpen({ [RandShopCmd.MSG_INFO]: this.closeMe });
  }

  protected override buy({ id, type }: RandGoods, buynum: number): void {
    const order = { querytype: RandShopCmd.OPER_BUY, shoptype: type, itemindex: id, buynum };
    SysRef.sendRpcNotice(RandShopCmd.REQ_OPER, order);
  }
}
