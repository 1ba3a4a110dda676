import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import type { Got } from '../item/GainPanel';
import { ItemGetPanel } from '../item/ItemGetPanel';

const TEN_AGAIN = 406; // 再抽十次

/** What draws take now: their item, or jade while there are too few of it. */
export function drawCost(item: number, draws: number, jade = 0): { readonly type: number; readonly value: number } {
  const isShort = jade > 0 && QueryTools.getItemCountByID(item) < draws;
  return isShort ? { type: WealthType.YB, value: jade * draws } : { type: item, value: draws };
}

/** Shows what came of one draw or ten, and offers as many again. */
export function showDrawn(
  items: readonly Got[],
  draws: number,
  { type: id, value: amount }: ReturnType<typeof drawCost>,
  again: (() => void) | null,
): void {
  const words = StrTools.getLocalText(draws === 10 ? TEN_AGAIN : Texts.DRAW_AGAIN);
  ItemGetPanel.getMe().showPanel(items, {
    callBack: again,
    btnDesc: words,
    price: again && { id, amount },
  });
}
