import { CardTool, MyLogicData, StrTools } from '#game';
import { heldOf } from './drawPrice';
import type { SummonPools } from './SummonPools';
import type { SummonTpl } from './SummonTpl';

const MOST = 100;
const TEN = 10;

interface Batch {
  /** As many as the player can pay, and as have room. */
  readonly draws: number;
  /** In the pool's currency; 0 when items pay. */
  readonly price: number;
  /** What pays: an item, or a currency. */
  readonly id: number;
  /** "held/used". */
  readonly text: string;
  /** Why there is none, when there is room but nothing to pay with. */
  readonly isShort: boolean;
  readonly isFull: boolean;
}

/** All draws that can be made at once. */
export function batchOf(tpl: SummonTpl, pools: SummonPools, tenPrice: number): Batch {
  const { itemCostCount, itemCostId, limitCnt, resCostId } = tpl;
  const items = heldOf(itemCostId);
  const places = Math.max(0, MyLogicData.data.BagSize - CardTool.getCards().length);
  const room = Math.min(MOST, places, Math.max(0, limitCnt - pools.advancedCount));
  const isFull = places === 0;
  if (items > 0) {
    const draws = Math.min(items, room);
    const id = items >= itemCostCount || !resCostId ? itemCostId : resCostId;
    return { draws, price: 0, id, text: `${StrTools.getCurrencyStr(items)}/${draws}`, isShort: false, isFull };
  }
  const coins = heldOf(resCostId);
  const one = tenPrice / TEN;
  const draws = Math.min(Math.floor(coins / one), room);
  const price = draws * one;
  return {
    draws,
    price,
    id: resCostId || itemCostId,
    isFull,
    isShort: coins < one,
    text: `${StrTools.getCurrencyStr(coins)}/${price || one}`,
  };
}
