import { numbers, summed } from '../lists';

/** What has really gone into a thing, where its tables would list something else: items and their counts in turn. */
export type Receipt = readonly number[];

/** What comes back for a thing; `listed` is what the tables say for it as it is now. Whatever gives something back asks here. */
export const paidFor = (listed: string, receipt: Receipt = []): string =>
  summed(receipt.map((item, i) => (i % 2 ? '' : `${item}_${receipt[i + 1]}`)).join('|') || listed);

/** What the thing carries from now on: nothing as long as the tables say the same. */
export function receiptFor(paid: string, listed: string): number[] {
  return less(paid, listed) || less(listed, paid) ? numbers(less(paid, '')).flat() : [];
}

/** What the first list has more than the second. */
export function less(all: string, kept: string): string {
  const rest = new Map(numbers(summed(kept)).map(([item, count]) => [item, count]));
  return numbers(summed(all))
    .map(([item, count]) => [item, count - (rest.get(item) ?? 0)])
    .filter(([, count]) => count > 0)
    .map((pair) => pair.join('_'))
    .join('|');
}

/** What both lists have. */
export const common = (one: string, other: string): string => less(one, less(one, other));
