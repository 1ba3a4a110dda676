/** The line-up that holds the left pillar, by `CardFormatType`. */
export const LEFT_TEAM = 19;
/** The one of the right pillar. */
export const RIGHT_TEAM = 20;
/** Results of "28.169". */
export const StarClaim = { DONE: 0, REFUSED: 1, CLAIMED: 2, FAR: 3 } as const;
