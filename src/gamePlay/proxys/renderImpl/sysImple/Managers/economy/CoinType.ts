import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { SysRef } from '../../SysRef';

/** Items whose ways count for currencies without one of their own. */
const WAYS: Readonly<Record<number, number>> = {
  [WealthType.FRIEND_POINT]: 701004,
  [WealthType.CONTRIBUTE]: 701005,
  [WealthType.JJ_POINTS]: 701007,
  [WealthType.HERO_EXP]: 701013,
  [WealthType.HERO_EXPD_POINT]: 701008,
  [WealthType.FELLOW_SPIRIT]: 701010,
  [WealthType.EXPERIENCE]: 701011,
  [WealthType.PREST]: 701012,
  [WealthType.LADDER_SCORE]: 701014,
  [WealthType.DOMAIN]: 701017,
  [WealthType.CARD_SOUL]: 701018,
  [WealthType.ORDER_ENERGY]: 701009,
  [WealthType.WISH_POINT]: 701025,
  [WealthType.TURNTABLE]: 701031,
};

/** Names and pictures of currencies: those of the items that stand for them. */
export class CoinType {
  static getCoinName(type: number): string {
    return itemOf(type)?.name ?? '';
  }

  /** The icon's file. */
  static getCoinResId(type: number): string {
    return fileOf(itemOf(type));
  }

  /** The same with its path. */
  static getCoinIcon(type: number): string {
    const file = CoinType.getCoinResId(type);
    return (file && ResUrls.getMe().getFullResUrl('icon', file)) || '';
  }

  static getItemIcon(itemID: number): string {
    return fileOf(ItemTpl.queryByID(itemID));
  }

  /** The item that stands for it. */
  static getCoinItem(type: number): number {
    return CoinTpl.queryByID(type)?.item ?? type;
  }

  static getWealthIDByItem(itemID: number): number {
    return CoinTpl.queryByItem(itemID)?.id ?? 0;
  }

  /** What the player has of it. */
  static getCoinNum(type: number): number {
    return Math.max(0, OrvRender.logicData?.wealth.getNumByType(type) ?? 0);
  }

  /** Opens what leads to more of it. */
  static getCoinWay(type: number): void {
    if (type === WealthType.GOLD) SysRef.goldManager.openMe();
    else if (type === WealthType.YB && !SysRef.rechargeManager.isShut) SysRef.rechargeManager.openMe();
    else {
      const item = CoinType.getWayItem(type);
      if (item) SysRef.getWayTip.openID(item);
    }
  }

  /** The item whose ways lead to it. */
  static getWayItem(type: number): number {
    return CoinType.getCoinItem(type) || WAYS[type] || 0;
  }

  /** For the "+" beside it: currencies that aren't sold are explained. */
  static getMoreOf(type: number): void {
    if (type === WealthType.GOLD || type === WealthType.YB) CoinType.getCoinWay(type);
    else SysRef.itemTips.openId(CoinType.getCoinItem(type));
  }

  /** Items have higher numbers. */
  static isCoin(id: number): boolean {
    return id < 1000;
  }
}

const itemOf = (type: number): ItemTpl | null => ItemTpl.queryByID(CoinTpl.queryByID(type)?.item ?? 0);
const fileOf = (item: ItemTpl | null): string => (item?.icon ? `${item.icon}.png` : '');
