import type { AttrPair, Cost, ItemEntry } from '#game';
import { CoinType, QueryTools } from '#game';

/** An item and a currency: what one step of a relic costs. */
export interface StepCost {
  readonly cost1: ItemEntry;
  readonly cost2: readonly AttrPair[];
}

export const costsOf = ({ cost1, cost2 }: StepCost): Cost[] => [
  cost1,
  ...cost2.map(({ type, value }) => ({ id: type, count: value })),
];

export const canPay = (row: StepCost | null): boolean =>
  !!row &&
  QueryTools.getItemCountByID(row.cost1.dwBaseId) >= row.cost1.dwCount &&
  row.cost2.every(({ type, value }) => CoinType.getCoinNum(type) >= value);
