/** What "3.140" asks for. */
export const YBLotteryOper = { DRAW: 0, QUERY: 1 } as const;
