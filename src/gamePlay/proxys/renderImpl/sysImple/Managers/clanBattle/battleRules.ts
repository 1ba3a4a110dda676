/** What a member asks about the battle of the guilds. */
export const emClanbattleQueryType = {
  CBQT_INFO: 1,
  CBQT_ENTER: 2,
  CBQT_TAR: 5,
  CBQT_FIGHT: 6,
  CBQT_RECORD: 9,
  CBQT_LIKE: 10,
} as const;

/** Why there is no battle to enter. */
export const emErrtype = {
  ET_NONE: 0,
  ET_OPEN: 1,
  ET_DST: 2,
  ET_TIME: 3,
  ET_DONE: 4,
  ET_CANT: 5,
  ET_PLAY: 6,
} as const;

/** The result of a request that is refused for each of these reasons. */
export const REFUSALS = [0, 1, 3, 4, 6, 5, 11] as const;

export const RecordType = { QT_PERSONAL: 0, QT_CLAN: 1 } as const;

/** Places that the table knows. Whoever stands behind them brings what the last one does. */
export const PLACES = 20;
/** Challenges in one battle. */
export const CHALLENGES = 5;
/** How strong an opponent is, for one star, two and three. */
export const STRENGTH = [0.7, 1, 1.3] as const;
