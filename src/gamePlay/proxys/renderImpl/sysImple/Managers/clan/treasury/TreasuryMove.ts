/** Kinds of movements in the treasury. */
export const TreasuryMove = {
  BY_MASTER: 0,
  GIFT: 1,
  PUT: 2,
  TAKEN: 3,
  YIELD: 4,
  FIFTH: 5,
} as const;
