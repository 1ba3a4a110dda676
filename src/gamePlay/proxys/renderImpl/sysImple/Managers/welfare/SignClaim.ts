/** Claims of a day's gift: the first, and the one for an advertisement or a purchase. */
export const SignClaim = { FIRST: 1, AGAIN: 2 } as const;
