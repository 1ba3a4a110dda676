/** Lists of other players that the server keeps for the player. */
export const RelationType = {
  FRIEND: 0,
  BLOCKED: 1,
  APPLICANT: 2,
  /** Friends whose gift waits. */
  GIFT: 3,
  RECENT: 4,
} as const;
