/** What burns on the altar: wishes take the first. */
export const ITEM_COST = [207013, 207014, 701015] as const;
export const [PAPER] = ITEM_COST;
