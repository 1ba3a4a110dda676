/** Of the ranking by the most damage. */
export const RANKING = 34;
/** Parameters: free challenges of a day, those for sale, and their price. */
export const tries = { free: 708, buys: 707, price: 709 } as const;

/** The last level that so much experience reaches; without one, what was there before. */
export const levelFor = (
  exp: number,
  levels: readonly { readonly exp: number; readonly buffLev: number }[],
  before = 0,
): number => levels.findLast((level) => exp >= level.exp)?.buffLev ?? before;

interface Band<T> {
  readonly row: T | null;
  /** The last place of the band before it; -1 for the first band, 0 for whoever has no place. */
  readonly lastLev: number;
}

/** What a place gets. Whoever has none (-1) sees the last rewards. */
export function bandOf<T extends { readonly rank: number }>(rows: readonly T[], place: number): Band<T> {
  if (place === -1) return { row: rows.at(-1) ?? null, lastLev: 0 };
  const at = rows.findIndex(({ rank }) => rank >= place);
  return { row: rows[at] ?? null, lastLev: rows[at - 1]?.rank ?? -1 };
}
