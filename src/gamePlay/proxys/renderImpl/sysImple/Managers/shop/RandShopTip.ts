import { BuyTip, SysRef } from '#game';
import type { pbSyncSpecialShop } from '#netData';
import { RandShopCmd } from './RandShopCmd';
import type { RandGoods } from './randShops';

/** Buys out of a slot. */
export class RandShopTip extends BuyTip<RandGoods> {
  protected override initManager(): void {
    super.initManager();
    this.followOpen({ [RandShopCmd.MSG_INFO]: this._told });
  }

  /** The slot may hold something else now, at another price. */
  private _told({ shopinfos, shoptype }: pbSyncSpecialShop): void {
    const { bought, id, item, pack, type } = this._info;
    const shop = shopinfos.find((info) => (shoptype === RandShopCmd.ALL ? info.shoptype : shoptype) === type);
    if (!shop) return;
    const slot = shop.items[id];
    const isSame = slot?.itemid === item.dwBaseId && slot.itempack === pack && slot.buyedcount === bought;
    if (!isSame) this.closeMe();
  }

  protected override buy({ id, type }: RandGoods, buynum: number): void {
    const order = { querytype: RandShopCmd.OPER_BUY, shoptype: type, itemindex: id, buynum };
    SysRef.sendRpcNotice(RandShopCmd.REQ_OPER, order);
  }
}
