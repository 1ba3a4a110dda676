/** Global parameter: free tries of a hunt. */
export const TRIES = 744;
/** Global parameter: tries for sale. */
export const BUYS = 745;
/** Global parameter: the price of the first one. */
export const PRICE = 746;
/** Global parameter: seconds of a hunt. */
export const HUNT = 747; // 宗门秘境开启后多少秒内可以挑战
/** Global parameter: seconds until the next one. */
export const REST = 748; // 宗门秘境开启后多少秒才能再开
const PRICE_STEP = 10;

export const priceOf = (first: number, bought: number): number => first + PRICE_STEP * bought;

/** The level that can be woken next: one up after a victory, one down after none. */
export function nextLevel(last: number, isDead: boolean, exists: (level: number) => boolean): number {
  const next = last + (isDead ? 1 : -1);
  return exists(next) ? next : last;
}
