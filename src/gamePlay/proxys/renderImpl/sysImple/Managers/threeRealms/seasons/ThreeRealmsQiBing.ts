/** The banners of a season: what a team is good at. */
export const ThreeRealmsQiBing = {
  /** Strikes harder, and doesn't come back. */
  TRFPID_SISHI: 1,
  /** Endures more, and repairs faster. */
  TRFPID_ZHONGJUN: 2,
  /** Marches faster, and tires less. */
  TRFPID_CHIHOU: 3,
} as const;
