/** What "5.16" says about the fights of the player's own teams. */
export const FightNews = { BEGINS: 1, ENDS: 2 } as const;
