/** What players ask of their arrays. */
export const ArrayAsk = { ACTIVATE: 0, LEVEL_UP: 1 } as const;
