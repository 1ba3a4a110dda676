/** What "31.71" asks for. */
export const KRAsk = {
  MAIN: 0,
  MATCH: 1,
  BATTLE: 2,
  BUY: 3,
  FIRST_PRIZE: 4,
  SEASON_LOG: 5,
  OWN_LOG: 6,
  MASTER_LOG: 7,
  BRIEFING: 8,
  TOP: 9,
  SHARED: 10,
  SHARE: 12,
} as const;

/** Results that come for "31.72". */
export const KRRet = {
  CLOSED: 1,
  RESTS: 2,
  NO_MATCH: 5,
  NO_BUY: 7,
  POOR: 8,
  BOUGHT: 9,
  VIP: 10,
  NO_PRIZE: 11,
  NO_RIVAL: 14,
  NO_TEAM: 15,
  EXPIRED: 16,
} as const;

/** The line-up that fights here. */
export const KR_TEAM = 10;
/** Matches of a day, without those bought. */
export const MATCHES = 276; // 巅峰云梯每日匹配次数
