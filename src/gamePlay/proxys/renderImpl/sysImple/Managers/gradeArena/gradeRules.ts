/** The function that opens the arena. */
export const FUNCTION = 144;
/** The three line-ups, in the order of the fights, and how many heroes each holds. */
export const TEAMS = [21, 22, 23] as const;
export const SIZES = [2, 4, 6] as const;

/** What "32.1" asks for. */
export const Query = {
  QUERY_MAIN: 0,
  QUERY_TOP: 1,
  QUERY_GRADE_REWARD: 2,
  QUERY_FIGHT_REPORT: 3,
  QUERY_SEASON_LOG: 5,
  QUERY_MATCH: 6,
  QUERY_CHALLENGE: 7,
} as const;

/** What "32.9" asks for. */
export const PeakQuery = {
  QUERY_MAIN: 0,
  QUERY_DASHEN: 1,
  QUERY_FAVOR: 2,
  QUERY_REPORT: 3,
  QUERY_GROUP: 4,
  QUERY_MYSTAT: 5,
  QUERY_BETINFO: 6,
  QUERY_BETOP: 7,
} as const;

/** Results that come for "32.1". */
export const CenterArenaDataErr = {
  SAVE_SUCC: 4,
  NOT_VALID_ATK_FORMATION: 26,
  NOT_VALID_TIME: 28,
  GRADE_NOT_ENOUGH: 30,
  HAS_GOT: 31,
  NOT_STATU: 32,
  MATCHING: 33,
  NOT_MATCHED: 38,
  NOT_OPEN_OPEN_DAY: 25,
} as const;

/** Results that come for "32.9". */
export const BetErr = { CLOSED: 1, PLACED: 2, POOR: 3, LIMIT: 4, SELF: 5, OWN: 6 } as const;

export const MATCH_STATUS = { NONE: 0, FIGHTING: 1, PEAK: 2, END: 3 } as const;
export const PEAK_STATUS = { NONE: 0, FIGHT_128: 1, FIGHT_64: 2, FIGHT_32: 3, FIGHT_FINAL: 4, END: 5 } as const;
export const ROUND_STATUS = { NONE: 0, PREPARE: 1, FIGHTHING: 2, END: 3 } as const;

/** Rounds of each stage of the peak. */
const ROUNDS = [0, 1, 1, 3, 2, 0];
export const hasNextRound = (stage: number, round: number): boolean => round < (ROUNDS[stage] ?? 0);

/** All rounds of the peak, in their order. */
export const PEAK_ROUNDS = ROUNDS.flatMap((rounds, stage) =>
  Array.from({ length: rounds }, (_, i) => ({ stage, round: i + 1 })),
);

/** From this time of the day on nobody is matched any more. */
export const CLOSING = { hour: 23, minute: 30 } as const;
/** The most that a bet may be. */
export const MOST_BET = 1000;
/** Global parameter: what bets are paid with. */
export const BET_COIN = 871;
/** Global parameter: what they bring, in ten-thousandths. */
export const ODDS = 872;
/** Matches of a day that bring something besides points. */
export const PAID_MATCHES = 10;
