/** Lists across servers that "31.84" asks for. */
export const CrossList = { SCORES: 1, GUILDS: 2 } as const;
