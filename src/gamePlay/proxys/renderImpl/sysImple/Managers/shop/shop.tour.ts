/*
 * Brings the shop's windows up one after another through the running managers, with one entry for
 * each view. Entries for the shop itself go through open or openByType, while the tips are handed
 * a single piece of goods, either taken from the item shop's list or built from the first template
 * row.
 */
import { MythShopTpl, mythGoods, SysRef, TplTable } from '#game';
import { until } from '#test/walk/waiting';
import { GoodTips } from './GoodTips';
import { RandShopTip } from './RandShopTip';
import { ShopBuyTip } from './ShopBuyTip';
import { ShopType } from './ShopType';

const SHELVES = 1;
const ARENA = 2;
const MIST_MARKET = 22;

/**
 * openMe is not awaited, so the wait on isOpen keeps the tabs from being set too early.
 */
async function open(shop: number): Promise<void> {
  const { shopManager } = SysRef;
  shopManager.openMe();
  await until(() => shopManager.isOpen);
  shopManager.ui.tabType.selectedIndex = SHELVES;
  shopManager.ui.tabShop.selectedIndex = shop;
}

/**
 * Places count from zero, so ware(7) is the eighth of the goods.
 */
const ware = (place: number) => SysRef.shopManager.goodsOn(ShopType.ITEM, null)![place] as never;

export default {
  GoodTips: () => {
    const [tpl] = TplTable.getTbl(MythShopTpl).getFlattenList();
    GoodTips.getMe().open(mythGoods({ nIndex: tpl.id, i64Id: 1, bBuy: false }, tpl));
  },
  RandShopTip: () => RandShopTip.getMe().open(ware(7)),
  ShopManager: () => open(ShopType.ITEM),
  RandShopManager: async () => {
    await open(ShopType.POINT);
    const { listPoint } = SysRef.shopManager.ui;
    listPoint.selectedIndex = listPoint.array.length - 1;
  },
  ShopTip: () => SysRef.shopManager.openByType(ShopType.POINT, ARENA),
  RandShopPanel: () => SysRef.shopManager.openByType(ShopType.POINT, MIST_MARKET),
  ShopBuyTip: () => ShopBuyTip.getMe().open(SysRef.shopManager.goodsOn(ShopType.ITEM, null)![1]),
};
