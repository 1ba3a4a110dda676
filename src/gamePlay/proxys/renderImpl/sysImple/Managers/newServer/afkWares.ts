import type { Label } from '#engine';
import type { ActivitySubTpl, Ware } from '#game';
import { ItemTool, Period, QueryTools, StrTools } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';

/** Something that idle rewards can be exchanged for. */
export interface AfkWare extends Ware {
  readonly tpl: ActivitySubTpl;
}

/** The shelf of an exchange. Purchases that the server doesn't count stand as bits. */
export const afkWares = (rows: readonly ActivitySubTpl[], info: stQueryDetailOAInfo_RET | null): AfkWare[] =>
  rows.flatMap((tpl) => {
    const [item] = ItemTool.splitAsItems(tpl.rwd0);
    const times = info?.infos[tpl.subID - 1]?.nAwardedTime;
    const bought = times ?? ((info?.awardedBit ?? 0) >>> (tpl.subID - 1)) & 1;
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
