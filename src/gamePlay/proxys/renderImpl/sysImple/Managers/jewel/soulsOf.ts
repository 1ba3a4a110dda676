/** The currency of souls, as an item. */
export const SOULS = 701018;
const SOUL = 22;
const PIECE = 19;

/** How many of them a soul or a piece of a hero gives; 0 for anything else. */
export const soulsOf = (type: number, quality: number): number =>
  type === SOUL ? 10 : type === PIECE ? Math.max(1, quality) : 0;
