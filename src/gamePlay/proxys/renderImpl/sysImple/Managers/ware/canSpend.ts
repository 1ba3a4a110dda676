import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { CoinType } from '../economy/CoinType';
import { GetWayTip } from '../tips/GetWayTip';

/** Whether the player has so much of a currency or an item. Who hasn't is shown what leads to more of it. */
export function canSpend(type: number, amount: number): boolean {
  if (QueryTools.getQuantityOfItems(type).have >= amount) return true;
  if (CoinType.isCoin(type)) CoinType.getCoinWay(type);
  else GetWayTip.getMe().openID(type);
  return false;
}
