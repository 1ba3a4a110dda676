/** Lists the pictures that are drawn while one plays: a build that ships or tests them draws them itself. */
export const UNDRAWN = '.cache/undrawn.json';
