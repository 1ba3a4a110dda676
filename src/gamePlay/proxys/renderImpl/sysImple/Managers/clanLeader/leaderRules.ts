/** Battles a day against the chieftain, and the thanks for who has fought them all. */
export const BATTLES = 3;
export const THANKS = '701002_50';

/** Types of its rankings. */
export const Ranking = { GUILDS: 55, MEMBERS: 56 } as const;
