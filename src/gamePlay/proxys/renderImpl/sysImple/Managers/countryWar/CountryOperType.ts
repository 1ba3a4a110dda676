/** What "31.158" asks for. */
export const CountryOperType = {
  REQ_UI: 0,
  REQ_DETAIL: 1,
  REQ_MOVE: 3,
  REQ_FIGHT: 4,
  REQ_MAP: 5,
  REQ_RECORD: 6,
  REQ_RANK: 7,
  REQ_TASK: 8,
  REQ_PROFIT: 9,
  REQ_PLAYER: 11,
  REQ_ATKNONE: 13,
  REQ_BUY: 14,
  NW_VIEW: 15,
} as const;

/** How the server refuses, in "31.171". */
export const CountryRet = {
  FAR: 1,
  ENEMY: 2,
  FRIEND: 3,
  BASE: 4,
  NO_TRIES: 5,
  POOR: 6,
  NO_TEAM: 7,
  EMPTY: 8,
  CLOSED: 9,
  FULL: 10,
} as const;

/** What can be bought. */
export const CountryBuy = { ATTACKS: 1, MOVES: 2 } as const;

/** Kinds of records. */
export const CountryRecType = { TAKEN: 1, BEATEN: 2, KEPT: 3, LOST: 4 } as const;
