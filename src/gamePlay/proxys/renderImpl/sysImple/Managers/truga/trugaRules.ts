/** What "31.188" asks for. */
export const TrugaAsk = {
  MAIN: 1,
  REPORTS: 2,
  GUESSES: 3,
  RANK: 4,
  TOP: 5,
  GROUP: 6,
  OWN: 7,
  GUESS: 8,
  CELL: 9,
} as const;

/** Heroes of a line-up. */
export const TEAM = 6;
/** The round stage in which line-ups may change. */
export const PREPARATION = 1;
/** Of `MapActType`, and the channel of its barrage. */
export const ACT = 47;
export const BARRAGE = 24;
/** Kind of its stored battles, and where a replay leads back to. */
export const FIGHTS = 40;
export const ORIGIN = 13;
