import { ManagerBase, QueryTools, SysRef, TipsWrapper, tryToBuy } from '#game';
import { ShopBuyTip } from './ShopBuyTip';
import { ShopType } from './ShopType';

/** Sells an item where the player needs it. What no shelf has is only explained. */
export class GoodTips extends ManagerBase {
  openByID(dwBaseId: number): void {
    const goods = SysRef.shopManager.goodsOn(ShopType.ITEM, null)?.find(({ item }) => item.dwBaseId === dwBaseId);
    if (goods) tryToBuy(goods, () => ShopBuyTip.getMe().open(goods));
    else TipsWrapper.getMe().showTips(QueryTools.readItemTemplate({ i64Id: dwBaseId, dwBaseId, dwCount: 1 }));
  }
}
