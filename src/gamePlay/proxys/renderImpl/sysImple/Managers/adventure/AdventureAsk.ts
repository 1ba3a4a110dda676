/** What can be asked of the board. */
export const AdventureAsk = {
  ROLL: 0,
  PROCESS: 1,
  ROUND_REWARD: 2,
  ROLL_TEN: 3,
  REFRESH_SHOP: 4,
  BUY: 5,
  DROP_SHOP: 6,
} as const;
