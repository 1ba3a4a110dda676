/** What "28.250" asks for. */
export const BossAsk = { BUY: 0, FIGHT: 1 } as const;
