/** What lies on the floors of the god realm. */
export const FRiftEventType = {
  NONE: 1,
  PICK: 2,
  SHOP: 3,
  HEAL_POT: 4,
  EXPEL_POT: 5,
  QUESTION: 6,
  MYTH_EVENT: 7,
  BOX: 8,
  GAME: 9,
  KEY: 10,
} as const;

/** Rows of `mydb_shenjiedati_tbl`, by what they are options of. */
export const FRiftTaskType = { QUESTION: 1, MYTH_EVENT: 2, BOX: 3, GAME: 4 } as const;

/** The level to which boons grow. */
export const HIGHEST = 5;

export const HEAL_POTION = 207001;
export const EXPEL_POTION = 207002;
export const KEY = 209201;
/** Global parameters: how often each potion helps in a round, and how many a round begins with. */
export const healRules = {
  most: 158, // 神域疗伤最多用药次数
  given: 159,
};
export const expelRules = {
  most: 161, // 神域驱邪最多用药次数
  given: 162,
  price: 163, // 神域驱邪每份药的鸣玉
};

/** Results of "9.35" that have consequences. Their texts stand in `mydb_tishipiaozi_tbl`. */
export const PICKED_UP = 37;
/** Those of a game: a draw, lost, won. */
export const PLAYED: readonly number[] = [41, 42, 43];
export const GUARDS = 4;
export const DISTRICTS = 5;
/** The ranking of floors. */
export const CRAWL_RANKING = 5;
/** The goods of the merchant, in messages that all peddlers share. */
export const MERCHANT = 1;
/** Days from one beginning to the next. */
export const ROUND = 2;

/** Stone, cloth, bell: each beats the one before it. 0 is a draw, 1 a win, 2 a loss. */
export const fingerResult = (own: number, other: number): number => (own - other + 3) % 3;

/** Red dot of the realm's door. */
export const CRAWL_DOT = 36_000;
/** Red dot of its gifts. */
export const GIFT_DOT = 375;
