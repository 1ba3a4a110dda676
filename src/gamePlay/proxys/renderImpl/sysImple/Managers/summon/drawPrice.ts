import { CoinType, QueryTools, StrTools } from '#game';
import type { SummonTpl } from './SummonTpl';
import { SummonType } from './SummonType';

/** What a draw would take now. */
interface ShownPrice {
  /** An item, or a currency: those have numbers up to 100. */
  readonly id: number;
  /** "held/needed". */
  readonly text: string;
  /** On dark ground: red when it is more than the player has. */
  readonly color: string;
}

const ENOUGH = '#EDEEF0';
const LACK = '#FA5050';

export type Draws = 1 | 10;

/** In the pool's currency. Ten at once are cheaper, but not among friends. */
export function coinsFor({ resCostCount, type }: SummonTpl, draws: Draws, tenPrice: number): number {
  return draws === 10 && type !== SummonType.FRIENDSHIP ? tenPrice : resCostCount * draws;
}

export const heldOf = (id: number): number => (isCoin(id) ? CoinType.getCoinNum(id) : QueryTools.getItemCountByID(id));

/** Items pay first. */
export function priceOf(tpl: SummonTpl, draws: Draws, tenPrice: number): ShownPrice {
  const { itemCostId, itemCostCount, resCostId } = tpl;
  const held = itemCostId ? heldOf(itemCostId) : 0;
  const needed = itemCostCount * draws;
  if (itemCostId && (!resCostId || (held > 0 && held >= needed)))
    return { id: itemCostId, text: `${held}/${needed}`, color: inkOf(held >= needed) };
  const coins = heldOf(resCostId);
  const price = coinsFor(tpl, draws, tenPrice);
  return { id: resCostId, text: `${StrTools.getCurrencyStr(coins)}/${price}`, color: inkOf(coins >= price) };
}

export const inkOf = (isEnough: boolean): string => (isEnough ? ENOUGH : LACK);

export const isCoin = (id: number): boolean => id <= 100;

/** The file of its icon. */
export const iconOf = (id: number): string => (isCoin(id) ? CoinType.getCoinResId(id) : CoinType.getItemIcon(id));

/** The item that explains it, and that names it. */
export const itemOf = (id: number): number => (isCoin(id) ? CoinType.getCoinItem(id) : id);

/** What happens when a draw is asked for: it is made, confirmed first, or something is short. */
type Answer = { readonly kind: 'draw' | 'ask' } | { readonly kind: 'short'; readonly id: number };

export function answerTo(tpl: SummonTpl, draws: Draws, freeLeft: number, tenPrice: number): Answer {
  const { itemCostId, itemCostCount, resCostCount, resCostId } = tpl;
  if (draws === 1 && freeLeft > 0) return { kind: 'draw' };
  if (!itemCostId)
    return heldOf(resCostId) >= resCostCount * draws ? { kind: 'draw' } : { kind: 'short', id: resCostId };
  if (heldOf(itemCostId) >= itemCostCount * draws) return { kind: 'draw' };
  const canBuy = resCostId > 0 && heldOf(resCostId) >= coinsFor(tpl, draws, tenPrice);
  return canBuy ? { kind: 'ask' } : { kind: 'short', id: itemCostId };
}
