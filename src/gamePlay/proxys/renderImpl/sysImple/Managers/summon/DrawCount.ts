/** How many are drawn at once, as "3.62" numbers it. */
export const DrawCount = { ONE: 0, TEN: 1, BATCH: 2 } as const;
