/** Results of "13.42" and "13.44". */
export const ChargeRet = {
  DONE: 1,
  TOO_LITTLE: 2,
  CLAIMED: 3,
  TOO_EARLY: 4,
} as const;
