/** Kinds of single conditions that features wait for. */
export const FunOpenType = { Level: 1, Chapter: 2, Day: 3, Worldlevel: 4, Vip: 5 } as const;
export type FunOpenType = (typeof FunOpenType)[keyof typeof FunOpenType];
