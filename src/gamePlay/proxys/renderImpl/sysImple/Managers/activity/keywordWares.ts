import type { Label } from '#engine';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { ItemTool } from '../item/ItemTool';
import { Period } from '../ware/Ware';
import type { ActivitySubTpl } from './ActivitySubTpl';
import type { EventWare } from './EventWare';

/** A shelf whose rows say the price by their keywords: how much (1) of which currency (3). Purchases that the server doesn't count stand as bits. */
export const keywordWares = (
  rows: readonly ActivitySubTpl[],
  info: Pick<stQueryDetailOAInfo_RET, 'awardedBit' | 'infos'> | null,
): EventWare[] =>
  rows.flatMap((tpl) => {
    const [item] = ItemTool.splitAsItems(tpl.rwd0);
    const times = info?.infos[tpl.subID - 1]?.nAwardedTime;
    const bought = times || ((info?.awardedBit ?? 0) >>> (tpl.subID - 1)) & 1;
    const cost = { type: tpl.param3, value: tpl.param1 };
    return item ? [{ tpl, item, cost, bought, limit: tpl.limitCnt, period: Period.EVER }] : [];
  });

/** What the player has to pay with. */
export function showCoins(view: { readonly labCoin: Label; readonly labNum: Label }, coin: number | undefined): void {
  if (!coin) return;
  const { have, name } = QueryTools.getQuantityOfItems(coin);
  view.labCoin.text = `持有${name}`;
  view.labNum.text = StrTools.getCurrencyStr(have);
}
