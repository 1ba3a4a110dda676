/** What "31.20" asks for. */
export const LadderQuery = {
  QT_UI: 0,
  QT_FIGHT: 1,
  QT_REFRESH: 2,
  QT_BUYTIME: 3,
  QT_VOTE: 4,
  QT_QUICKFIGHT: 5,
} as const;

/** Challenges a day. */
export const FIGHTS = 5;
/** Further challenges for sale a day. */
export const BUYS = 5;
/** What a further challenge costs. */
export const PRICE = 50;
/** Likes a day. */
export const LIKES = 3;
/** The line-up that defends. */
export const DEFENCE = 3;
/** Days of a season; each of its weeks has a reward of its own. */
export const SEASON = 28;
