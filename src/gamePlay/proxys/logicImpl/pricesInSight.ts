/** Whether the player sees that something costs so much of a currency. */
export type PriceInSight = (coin: number, count: number) => boolean;

/** Those of all prices on the stage. */
export const pricesInSight = new Set<PriceInSight>();
