import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { neighboursOf } from '../../neighboursOf';
import { CoinType } from './CoinType';

/** Who has the screen, and who knows the ways to items, as soon as there are such. */
interface Neighbours {
  readonly combatChlgManager?: { readonly curField: { readonly combating: boolean } | null };
  readonly getWayTip?: { leadsTo(item: number): boolean; openID(item: number): void };
  readonly guideManager?: { readonly running: boolean };
}

/**
 * Opens what leads to more of a currency or an item, above the window that lacks it. False when it can't be had anywhere,
 * and while a battle or a guide has the screen.
 */
export function leadToMore(id: number): boolean {
  const { combatChlgManager, getWayTip, guideManager } = neighboursOf<Neighbours>();
  if (!getWayTip || guideManager?.running || combatChlgManager?.curField?.combating) return false;
  const coin = CoinType.isCoin(id) ? id : (CoinTpl.queryByItem(id)?.id ?? 0);
  if (!getWayTip.leadsTo(coin ? CoinType.getWayItem(coin) : id)) return false;
  if (coin) CoinType.getCoinWay(coin);
  else getWayTip.openID(id);
  return true;
}

/** Says that there is too little of a currency or an item, and leads to more of it. */
export function tellShort(id: number, text: number = Texts.NOT_ENOUGH): void {
  const name = CoinType.isCoin(id) ? CoinType.getCoinName(id) : ItemTpl.queryByID(id)?.name;
  SendMsgTools.messageLocalText(text, [name ?? '']);
  leadToMore(id);
}
