/** Global parameters: free tries of a hunt, those for sale, the first one's price; seconds of a hunt and until the next one. */
export const TRIES = 744;
export const BUYS = 745;
export const PRICE = 746;
export const HUNT = 747;
export const REST = 748;
const PRICE_STEP = 10;

export const priceOf = (first: number, bought: number): number => first + PRICE_STEP * bought;

/** The level that can be woken next: one up after a victory, one down after none. */
export function nextLevel(last: number, isDead: boolean, exists: (level: number) => boolean): number {
  const next = last + (isDead ? 1 : -1);
  return exists(next) ? next : last;
}
