/** What "16.63" asks for. */
export const RaceAsk = { FIGHT: 1, SWEEP: 2, BUY: 3 } as const;

/** Battles and sweeps of a day. */
export const raceTries = { free: 400, buys: 401, price: 402 } as const;

export const RACE_FUNCTION = 73;
export const RACE_RANKING = 22;
/** Its line-up. */
export const RACE_TEAM = 11;
/** Heroes of chaos go with every camp. */
export const ANY_CAMP = 6;
