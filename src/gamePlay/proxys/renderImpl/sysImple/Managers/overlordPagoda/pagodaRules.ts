/** What "31.173" asks for. */
export const PagodaAsk = { INFO: 1, RANK: 2, SHOP: 3, ASSISTS: 4, CHALLENGE: 5, HELP_ME: 6, ASSIST: 7 } as const;

/** Its results. Some only say that a line-up or its skills are saved. */
export const PagodaResult = {
  NO_TRIES: 1,
  CLOSED: 2,
  NO_SKILLS: 3,
  NO_TEAM: 4,
  TOP: 5,
  NO_REQUEST: 6,
  NO_ASSISTS: 7,
  TOO_HIGH: 8,
  ASKED: 9,
  ASK_LATER: 10,
  BAD_TEAM: 11,
  SKILLS_SAVED: 16,
  TEAM_SAVED: 17,
} as const;

/** What "31.180" does. */
export const ShopOper = { SET_WISH: 1, SET_REFRESH: 2, REFRESH: 3, BUY: 4, SELL: 5 } as const;

/** Its results. */
export const ShopResult = { DONE: 0, POOR: 1, GONE: 2, NO_REFRESH: 3, HIGHEST: 4, IN_TEAM: 5 } as const;

/** The currency of the run. */
export const HERO_COIN = 206096;
/** First victories of a day. */
export const PLAYS = 10;
/** Heroes of a line-up. */
export const TEAM = 6;
/** Skills that each hero can have. */
export const SLOTS = 8;
export const MOST_WISHES = 6;
/** The skill of a slot for which a hero has no recommendation. */
export const PLAIN_SKILL = 300100;

/** What a hero brings when it is sold. */
export const soldFor = (price: number): number => Math.floor(price / 2);

/** So many of the same hero become one of the next tier: as many as that costs. */
export const copiesToRise = (price: number, nextPrice: number): number => Math.max(2, Math.round(nextPrice / price));
