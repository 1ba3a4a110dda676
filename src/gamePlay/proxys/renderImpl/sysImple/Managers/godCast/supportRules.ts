/** The modes that heroes are lent for. */
export const eDispatchType = { DivinePillar: 0, Abyss: 1, Max: 2 } as const;
/** What "30.18" does. */
export const eOperate = { Dispatch: 0, Hire: 1, ShowDispatchList: 2 } as const;
/** Tabs of the panel. */
export const tabEnum = { supMe: 0, mySup: 1 } as const;
