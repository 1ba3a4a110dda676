import type { Chance } from '#game';

/** Prizes "item_count|…" and their weights, which stand in the same order. */
export const eggChances = (prizes: string, rates: string): Chance[] => {
  const weights = rates.split('|').map(Number);
  return prizes.split('|').map((prize, i) => {
    const [item, count] = prize.split('_').map(Number);
    return { item, count, weight: weights[i] };
  });
};
