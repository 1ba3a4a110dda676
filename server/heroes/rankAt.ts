const LEVELS_A_RANK = 20;

/** The rank (`insqua`) of a hero who has taken every promotion up to a level. */
export const rankAt = (level: number): number => Math.floor(level / LEVELS_A_RANK);
