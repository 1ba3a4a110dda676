import { OrvRender } from '../../../../../../game/orv/render/OrvRender';
import { ResUrls } from '../../../../../../game/resource/loader/ResUrls';
import { CoinTpl } from '../../../../logicImpl/types/tpl/CoinTpl';
import { ItemTpl } from '../../../../logicImpl/types/tpl/ItemTpl';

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

  /** Items have higher numbers. */
  static isCoin(id: number): boolean {
    return id < 1000;
  }
}

const itemOf = (type: number): ItemTpl | null => ItemTpl.queryByID(CoinTpl.queryByID(type)?.item ?? 0);
const fileOf = (item: ItemTpl | null): string => (item?.icon ? `${item.icon}.png` : '');
