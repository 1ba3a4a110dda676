/** What is asked of the stars. */
export const StarOperation = { FIX_POOL: 0, TASK: 1, ONE: 2, TEN: 3, WEEK_CARD: 4, QUERY: 5 } as const;
