/** Results of "2.214". */
export const MarkRet = {
  DONE: 1,
  WRONG: 2,
  TOO_FEW: 3,
  NOT_OPEN: 5,
  PENDING: 6,
} as const;
