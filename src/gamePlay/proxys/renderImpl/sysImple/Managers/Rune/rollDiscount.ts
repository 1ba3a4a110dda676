/** The type of the event that ranks players by their runes. */
export const RUNE_RANKING = 67;
const RATE = 0.9;

/** How many things a roll takes while that runs: never none. */
export const discounted = (count: number): number => Math.max(1, Math.floor(count * RATE));
