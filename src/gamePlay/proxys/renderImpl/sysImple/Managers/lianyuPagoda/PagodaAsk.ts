/** What "28.165" asks for. */
export const OperateType = { OP_FIGHT: 0, OP_WIPE: 1, OP_BUY: 2, OP_GEt: 3 } as const;

/** Its results. */
export const PagodaError = {
  ER_SUCC: 0,
  ER_ETC: 1,
  ER_MAX: 2,
  ER_YB: 3,
  ER_EXIST: 4,
  ER_ENOUGH: 5,
  ER_OPEN: 6,
  ER_NUMLIMIT: 7,
  ER_PRIZE: 8,
} as const;

/** Sweeps of a day. */
export const pagodaSweeps = { free: 796, buys: 797, price: 798, step: 799, cap: 800 } as const;
/** The floor of the trial tower that opens it. */
export const TRIAL_FLOOR = 802; // 试炼塔通过第几层后开启炼狱塔
export const PAGODA_RANKING = 38;
/** Its line-up. */
export const PAGODA_TEAM = 31;
