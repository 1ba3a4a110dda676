/** Results of "3.201". */
export const LordResult = {
  MISSING: 1,
  HERE: 2,
  TOO_FEW: 3,
  CALL_FIRST: 4,
  NOT_YET: 5,
  TOP: 7,
  UNFIT: 8,
  CALLED: 100,
} as const;
