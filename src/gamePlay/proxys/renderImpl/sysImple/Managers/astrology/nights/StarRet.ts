/** Codes of "28.139". */
export const StarRet = {
  CLOSED: 1,
  HAD: 2,
  NO_TASK: 3,
  TOO_EARLY: 4,
  FIXED: 5,
  NO_POOL: 6,
  SHORT: 7,
  NO_CARD: 8,
  UNMET: 9,
  FULL: 10,
} as const;
