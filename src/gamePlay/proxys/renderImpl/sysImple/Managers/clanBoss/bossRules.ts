/** Global parameters: free challenges a day, those for sale, the first one's price and what each adds. */
export const tries = { free: 14, buys: 50, price: 51, step: 52 } as const;
/** Global parameter: the status that strengthens the guild. */
export const BUFF = 53; // 宗门首领的增益（状态）
/** Global parameter: its first price. */
export const BUFF_PRICE = 54; // 宗门首领增益首次升级的鸣玉
/** Global parameter: what each level adds to it. */
export const BUFF_STEP = 55; // 宗门首领增益每高一级加的鸣玉

/** The last place of its tier, for each of the tiers in their order; -1 without one. */
export function tierOf(rank: number, lasts: readonly number[]): number {
  return rank > 0 ? lasts.findIndex((last) => rank <= last) : -1;
}
