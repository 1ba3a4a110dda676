/** What "30.20" asks for. */
export const LianQiOperate = { Unlock: 0, LevelUp: 1 } as const;
