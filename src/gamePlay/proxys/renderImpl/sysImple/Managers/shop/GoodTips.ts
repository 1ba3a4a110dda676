import type { Ware } from '#game';
import { BuyTip, QueryTools, SysRef, TipsWrapper, tryToBuy } from '#game';
import type { Int64 } from '#netData';
import { ShopBuyTip } from './ShopBuyTip';
import { ShopType } from './ShopType';

/** What a peddler has with him, there and in the god realm. */
interface Peddled extends Ware {
  readonly insData: { readonly i64Id: Int64 };
  readonly tpl: { readonly type: number };
}

/** Sells single things: those of peddlers, and what players need where they are. */
export class GoodTips extends BuyTip<Peddled> {
  /** What no shelf has is only explained. */
  openByID(dwBaseId: number): void {
    const goods = SysRef.shopManager.goodsOn(ShopType.ITEM, null)?.find(({ item }) => item.dwBaseId === dwBaseId);
    if (goods) tryToBuy(goods, () => ShopBuyTip.getMe().open(goods));
    else TipsWrapper.getMe().showTips(QueryTools.readItemTemplate({ i64Id: dwBaseId, dwBaseId, dwCount: 1 }));
  }

  protected override buy({ insData, tpl }: Peddled): void {
    SysRef.sendRpcNotice('4.39', { nType: tpl.type, i64Id: insData.i64Id });
  }
}
