import type { SummonTpl } from '#game';
import { CoinType, QueryTools } from '#game';

/** Items and jade that a batch takes at most. */
const MOST = 100;

interface WishPrice {
  /** An item or a currency. */
  readonly type: number;
  readonly value: number;
  readonly draws: number;
  readonly isCoin: boolean;
}

export type Draws = 1 | 10 | 'batch';

/** What draws take now: items, or jade while there are too few of them and it may still pay. */
export function wishPrice(pool: SummonTpl, draws: Draws, jadeLeft: number): WishPrice {
  const { itemCostCount: each, itemCostId: item, resCostCount: price, resCostId: coin } = pool;
  const held = item ? QueryTools.getItemCountByID(item) : 0;
  const coins = coin ? CoinType.getCoinNum(coin) : 0;
  const isBatch = draws === 'batch';
  const items = isBatch ? Math.max(1, Math.min(held, MOST)) : each * draws;
  const least = isBatch ? price : price * draws;
  if (coin && (!item || (jadeLeft > 0 && held < items && coins >= least))) {
    const count = isBatch ? Math.max(1, Math.min(Math.floor(coins / price), jadeLeft)) : draws;
    return { type: coin, value: price * count, draws: count, isCoin: true };
  }
  return { type: item, value: items, draws: isBatch ? items : draws, isCoin: false };
}
