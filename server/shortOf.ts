import type { Int64 } from '#netData';

const MOST = 2 ** 31 - 1;

/** A number of a request, as fields of 32 bits can repeat it. */
export const shortOf = (number: Int64): number => Math.max(-MOST, Math.min(MOST, Number(number)));
