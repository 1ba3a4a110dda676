/** What is asked of the cards. */
export const FlipOperation = { OP_CONFIRM: 0, OP_LOTTERY: 1, OP_CONTINUE: 2 } as const;

/** What came of it. */
export const FlipRet = {
  ER_SUCC: 0,
  ER_ITEM: 1,
  ER_GET: 2,
  ER_EXIST: 3,
  ER_EXHAUSTED: 4,
  ER_ROUND: 5,
  ER_OPEN: 6,
  ER_READY: 7,
} as const;
