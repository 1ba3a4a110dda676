/** Heroes that hold the crystal up, and places in it. */
export const BEARERS = 5;
export const MOST_PLACES = 12;
export const FIRST_PLACES = 3;
/** Opens places. */
export const SHARD = 637420;

/** Of the next place. */
export const placePrice = (opened: number): number => 5 * (opened - FIRST_PLACES + 1);
