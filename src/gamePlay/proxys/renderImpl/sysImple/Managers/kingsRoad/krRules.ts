/** The function that opens the ladder. */
export const FUNCTION = 87;

/** What "31.71" asks for. */
export const emUItype = {
  UI_MAIN: 0,
  UI_MATCH: 1,
  UI_BATTLE: 2,
  UI_BUY: 3,
  UI_FIRST_PRIZE: 4,
  UI_SEASON_LOG: 5,
  UI_BATTLE_P_LOG: 6,
  UI_BATTLE_M_LOG: 7,
  UI_BATTLE_BRIEFING: 8,
  UI_TOPRANK: 9,
  UI_SHARE: 10,
  UI_DOSHARE: 12,
} as const;

/** Results that come for "31.72". */
export const emDuanweiRet = {
  EC_FUNC: 1,
  EC_TIME: 2,
  EC_NOMORE_MATCH: 5,
  EC_NORE_BUY: 7,
  EC_RES: 8,
  EC_BUY_SUCC: 9,
  EC_BUY_VIP: 10,
  EC_FIRST: 11,
  EC_NO_DST: 14,
  EC_DST_FOAMATION: 15,
  EC_EXPIRED: 16,
} as const;

/** The line-up that fights here. */
export const KR_TEAM = 10;
/** Matches of a day, without those bought. */
export const MATCHES = 276; // 巅峰云梯每日匹配次数
