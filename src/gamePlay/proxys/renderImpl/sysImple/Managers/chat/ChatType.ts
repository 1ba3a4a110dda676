/** Channels of the chat. */
export const ChatType = {
  SHOW_ALL: 0,
  PRIVATE: 1,
  NEARBY: 2,
  SYSTEM_SINGLE: 3,
  TEAM: 4,
  GUILD: 5,
  SYSTEM_ALL: 6,
  WORLD: 7,
  HORN: 8,
  NOTICE: 9,
  LIGHT: 10,
  SYSTEM_FLY: 11,
  OPER_FLY: 12,
  SYS_BOX: 13,
  REDCOLOR_MIDDLE: 14,
  GM_CMD: 15,
  BARRAGE: 16,
  CLAN_MAIL: 17,
  CITY: 18,
  /** All servers. */
  CS: 19,
  CS_CHAPION_BULLET: 20,
  CHAPION_BULLET: 21,
  COUNTRY_WAR: 22,
  NYBULLET: 23,
  TRUGA_BULLET: 24,
  MAX: 99,
  NOTICE_HAND_WRITE: 200,
  /** News that the client makes by itself. */
  SYS_BOX_2: 991,
} as const;

/** Numbers of their names; all others are "综合". */
const TITLES: Readonly<Record<number, number>> = {
  1: 2508,
  2: 2509,
  3: 2510,
  4: 2511,
  5: 2512,
  6: 2513,
  7: 2514,
  8: 2515,
  9: 2516,
  10: 2517,
  13: 2510,
  19: 2519,
  200: 2518,
};
const ALL = 2520;

const { LIGHT, NOTICE, NOTICE_HAND_WRITE, SYS_BOX, SYSTEM_ALL, SYSTEM_SINGLE } = ChatType;
const SYSTEM = new Set<number>([SYSTEM_SINGLE, SYSTEM_ALL, NOTICE, LIGHT, SYS_BOX, NOTICE_HAND_WRITE]);

export const getTitleByType = (channel: number): number => TITLES[channel] ?? ALL;

/** Whether the server speaks there, and no player. */
export const isSystem = (channel: number): boolean => SYSTEM.has(channel);
