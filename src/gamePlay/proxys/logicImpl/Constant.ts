/** Limits and special values. */
export const Constant = {
  /** The id 0 in records of fixed length. */
  I64_ZERO: '_0_0_0_0_0_0_0_0',
  /** A state that never ends. */
  IFINIT_STATE_TIME: 4294967294,
  // From how many player kills a name shows in white, yellow and red.
  MIN_WHITE_NAME_PK_VALUE: 60,
  MIN_YELLOW_NAME_PK_VALUE: 600,
  MIN_RED_NAME_PK_VALUE: 1200,
  MAX_INT: 2147483647,
} as const;
