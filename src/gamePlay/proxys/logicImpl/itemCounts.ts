import { OrvRender } from '#src/game/orv/render/OrvRender';
import { CoinType } from '../renderImpl/sysImple/Managers/economy/CoinType';
import { CoinTpl } from './types/tpl/CoinTpl';

export const bagCount = (itemId: number): number => OrvRender.logicData?.bag?.getItemCountByBaseId(itemId) ?? 0;

/** How much the player has of an item: in the bag, else of the currency that it stands for. */
export function countOf(itemId: number): number {
  const inBag = bagCount(itemId);
  const currency = inBag ? null : CoinTpl.queryByItem(itemId);
  return currency ? CoinType.getCoinNum(currency.id) : inBag;
}
