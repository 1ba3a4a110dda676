/** What the player does with their draws, as the server numbers it. */
export const QianChouOperate = {
  /** Ten at once: they fill the next free slot, or wait to take the place of one. */
  LOTTERY: 0,
  TIHUAN: 1,
  RECEIVE: 2,
  /** All four slots are empty again. */
  RESET: 3,
} as const;
