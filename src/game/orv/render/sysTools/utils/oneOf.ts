/** A whole number from 0 on, always below this one. */
export const randomBelow = (end: number): number => Math.floor(Math.random() * end);

/** Any entry of the list. */
export const oneOf = <T>(list: readonly T[]): T => list[randomBelow(list.length)];

/** The same, which the list loses. */
export const takeOne = <T>(list: T[]): T => list.splice(randomBelow(list.length), 1)[0];
