/** Cells around the water. */
export const CELLS = 26;
/** The item that pays for a roll. */
export const DICE = 400072;
export const TEN = 10;
/** Global parameter: free rolls of a day. */
export const FREE_ROLLS = 67360001; // 绕泽每日免费掷骰次数
/** Global parameter: how often the pedlar brings other goods. */
export const SHOP_REFRESHES = 67360002; // 货郎每日可以换货的次数
/** The kind of the pedlar's goods. */
export const GOODS = 5;

/** Steps from one cell to another; the way leads around and only forward. */
export const stepsTo = (from: number, to: number): number => (to - from + CELLS) % CELLS;

interface Round {
  readonly id: number;
}

/** A round that was walked and not paid yet. */
export const canClaim = ({ id }: Round, rounds: number, claimed: readonly number[]): boolean =>
  id <= rounds && !claimed.includes(id);

/** What can still be had comes first. */
export const sortedRounds = <T extends Round>(rows: readonly T[], claimed: readonly number[]): T[] =>
  rows.toSorted((a, b) => Number(claimed.includes(a.id)) - Number(claimed.includes(b.id)) || a.id - b.id);

/** One of each icon, in the order in which they first appear, as the last cell with it tells of it. */
export function kindsOf<T extends { readonly img: string }>(rows: readonly T[]): T[] {
  const kinds = new Map<string, T>();
  for (const row of rows) if (row.img) kinds.set(row.img, row);
  return [...kinds.values()];
}
