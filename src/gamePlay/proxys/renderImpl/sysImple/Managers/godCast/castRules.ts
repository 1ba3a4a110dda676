/** The line-up that holds the left pillar, by `CardFormatType`. */
export const LEFT_TEAM = 19;
/** The one of the right pillar. */
export const RIGHT_TEAM = 20;
/** Results of "28.169". */
export const StarClaim = { er_success: 0, er_reward_other: 1, er_reward_done: 2, er_reward_limite: 3 } as const;
