import type { stRsGoods } from '#netData';
import { ItemTool } from '../item/ItemTool';
import type { MythShopTpl } from './MythShopTpl';
import type { Ware } from './Ware';
import { Period } from './Ware';

export interface MythGoods extends Ware {
  readonly insData: stRsGoods;
  readonly tpl: MythShopTpl;
}

/** There is one of each. */
export const mythGoods = (insData: stRsGoods, tpl: MythShopTpl): MythGoods => ({
  ...{ insData, tpl, item: ItemTool.splitAsItem(tpl.goodsInfo, '_') },
  cost: { type: tpl.costType, value: tpl.costNum },
  ...{ bought: Number(insData.bBuy), limit: 1, period: Period.EVER, mark: tpl.discount },
});
