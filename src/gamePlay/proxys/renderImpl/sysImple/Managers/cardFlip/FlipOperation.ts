/** What is asked of the cards. */
export const FlipOperation = { CONFIRM: 0, LOTTERY: 1, CONTINUE: 2 } as const;

/** What came of it. */
export const FlipRet = { SUCC: 0, ITEM: 1, GET: 2, EXIST: 3, EXHAUSTED: 4, ROUND: 5, OPEN: 6, READY: 7 } as const;
