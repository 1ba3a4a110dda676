import type { AttrPair, Cost, ItemEntry } from '#game';
import { MyLogicData } from '#game';

/** An item and a currency: what one step of a relic costs. */
export interface StepCost {
  readonly cost1: ItemEntry;
  readonly cost2: readonly AttrPair[];
}

export const costsOf = ({ cost1, cost2 }: StepCost): Cost[] => [cost1, ...cost2];

export const canPay = (row: StepCost | null): boolean => !!row && !MyLogicData.isNotEnough(costsOf(row));
