/** What "28.197" asks for. */
export const DragonOper = { INVEST: 0, QUERY: 1, NEXT_CYCLE: 2 } as const;
