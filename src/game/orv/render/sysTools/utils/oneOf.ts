/** Any entry of the list. */
export const oneOf = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)];

/** The same, which the list loses. */
export const takeOne = <T>(list: T[]): T => list.splice(Math.floor(Math.random() * list.length), 1)[0];
