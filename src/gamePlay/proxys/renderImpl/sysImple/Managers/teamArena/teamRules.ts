/** What "31.140" asks for. */
export const TeamQuery = {
  UI: 0,
  HALL: 1,
  RECORDS: 2,
  RANKS: 3,
  SEEK: 4,
  ACCEPT: 5,
  REFUSE: 6,
  DETAIL: 7,
  INVITE: 8,
  MATCH: 10,
  FIGHT: 11,
  LEAVE: 13,
  DISMISS: 14,
  CLAIM: 17,
  VIEW: 22,
} as const;

/** What goes on: nothing, teams form, teams fight. */
export const Phase = { REST: 0, FORM: 1, FIGHT: 2 } as const;

/** Fights that a player can have in store, and seconds until one comes back. */
export const MOST_FIGHTS = 10;
export const RECOVERY = 3600;
/** Seconds in which the order of the fights can be changed. */
export const ORDER_TIME = 30;
export const LINE_UP = 15;
/** Marks robots. */
export const ROBOT = -1;
