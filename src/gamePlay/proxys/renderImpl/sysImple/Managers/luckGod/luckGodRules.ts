/** Jade that the player has to buy for each reset. */
export const RESET_PRICE = 1000;
/** Kinds of rewards: those of the second also ask for jade that was bought. */
export const Reward = { ORDINARY: 1, MYTH: 2 } as const;
export const Operation = { CLAIM: 0, RESET: 1, CLAIM_ALL: 2 } as const;
/** Global parameter: resets at most. */
export const MOST_RESETS = 541; // 神话赏最多重新祈福的次数
/** Jade that a yuan buys. */
export const RATE = 10;

export const resetsEarned = (bought: number, most: number): number => Math.min(Math.floor(bought / RESET_PRICE), most);

/** A part of the way to the next reward: how much of it is spent, 0 to 1. */
export const filledPart = (spent: number, from: number, to: number): number =>
  Math.min(1, Math.max(0, (spent - from) / (to - from)));
