import type { stRsGoods } from '#netData';
import { ItemTool } from '../item/ItemTool';
import type { MythShopTpl } from './MythShopTpl';
import type { Ware } from './Ware';
import { Period } from './Ware';

export interface MythGoods extends Ware {
  /** With a mark where the board of dice sells it. */
  readonly insData: stRsGoods & { readonly adventure?: boolean };
  readonly tpl: MythShopTpl;
}

/** There is one of each. */
export const mythGoods = (insData: stRsGoods, tpl: MythShopTpl): MythGoods => ({
  insData,
  tpl,
  item: ItemTool.splitAsItem(tpl.goodsInfo, '_'),
  cost: { type: tpl.costType, value: tpl.costNum },
  bought: Number(insData.bBuy),
  limit: 1,
  period: Period.EVER,
  mark: tpl.discount,
});
