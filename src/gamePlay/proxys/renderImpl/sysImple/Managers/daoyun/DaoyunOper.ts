/** What "3.209" does with an ascension. */
export const DaoyunOper = { CHANGE: 0, UPGRADE: 1, RESET: 2 } as const;
