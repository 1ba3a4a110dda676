/** The races, which are also the rows of their table. */
export const SaiChengType = {
  /** Open to all guilds. */
  SHIYUZHENGBA: 1,
  BAIYUZHENGBA: 2,
  BAIYUQUNXIONG: 3,
  BAIYUDIANFENG: 4,
  /** For practice, between the seasons. */
  LIANXISAI: 5,
} as const;
