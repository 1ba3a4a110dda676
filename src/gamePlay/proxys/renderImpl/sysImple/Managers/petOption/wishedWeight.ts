/** What pets come for by chance alone: one of thirty pieces weighs 300 beside the weights of the table. */
const PIECES = 9000;

/** How often the wished pet comes by chance: the more pieces it takes, the rarer it is. */
export const wishedWeight = (pieces: number): number => Math.round(PIECES / pieces);
