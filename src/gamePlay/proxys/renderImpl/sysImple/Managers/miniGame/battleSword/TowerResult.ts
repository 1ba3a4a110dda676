/** What came of it, as the server tells. */
export const TowerResult = {
  DONE: 0,
  NOTHING: 1,
  LOST: 2,
  /** The hero fell to this guard. */
  DEFEAT: 4,
  /** Won for the first time. */
  FIRST: 4,
} as const;
