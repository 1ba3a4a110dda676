import { getLocalText } from '#src/game/orv/render/sysTools/utils/localText';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { GridItem } from '../grid/GridItem';
import { Keepsakes } from './Keepsakes';

/** When a limit begins anew, as the shops' tables number it; the last is of shelves that are filled every so many days. */
export const Period = { EVER: 0, DAY: 1, WEEK: 2, MONTH: 3, ROUND: 4 } as const;

/** Something sold for game money or items, as all shops show it. */
export interface Ware {
  /** What one purchase gives. */
  readonly item: GridItem;
  /** A currency or an item, and how much of it one purchase takes. 0 is free. */
  readonly cost: { readonly type: number; readonly value: number };
  /** Purchases in this period so far. */
  readonly bought: number;
  /** Purchases in a period; 0 or less for no end. */
  readonly limit: number;
  /** One of `Period`. */
  readonly period: number;
  /** The most that one request may take. */
  readonly most?: number;
  /** Why it can't be bought yet. */
  readonly lock?: string;
  /** A few words on its corner, "7折". */
  readonly mark?: string;
}

const today: Readonly<Record<number, string>> = {
  0: '限购',
  1: '今日可购',
  2: '本周可购',
  3: '本月可购',
  4: '本期可购',
};
const next: Readonly<Record<number, string>> = { 1: '明日上新', 2: '下周上新', 3: '下月上新', 4: '下期上新' };
/** Without a limit. */
const MOST = 99;

/** How often it can still be bought in this period. */
export const restOf = ({ bought, limit }: Ware): number =>
  limit > 0 ? Math.max(0, limit - bought) : Number.POSITIVE_INFINITY;

export const isSoldOut = (ware: Ware): boolean => restOf(ware) === 0;

/** Why the player can't have it now, or needs no other one; '' when nothing is in the way. */
export const whyNot = ({ item, lock }: Ware): string =>
  lock || (Keepsakes.has(item.dwBaseId) ? getLocalText(Texts.OWNED) : '');

export const canPay = ({ cost: { type, value } }: Ware): boolean => QueryTools.getQuantityOfItems(type).have >= value;

/** What stands below its name. */
export function noteOf(ware: Ware): string {
  if (ware.limit <= 0) return '';
  if (ware.limit === 1 && ware.period === Period.EVER) return '仅此一件';
  return isSoldOut(ware) ? (next[ware.period] ?? '') : `${today[ware.period] ?? today[0]} ${restOf(ware)}`;
}

/** How many one purchase may take. Who can't pay for any learns that from the price. */
export function mostOf(ware: Ware): number {
  const { type, value } = ware.cost;
  const paid = value > 0 ? Math.floor(QueryTools.getQuantityOfItems(type).have / value) : MOST;
  return Math.min(restOf(ware), ware.most || MOST, MOST, Math.max(1, paid));
}
