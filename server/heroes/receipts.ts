import { numbers, summed } from '../lists';

/** What has really gone into a thing, where its tables would list something else: items and their counts in turn. */
export type Receipt = readonly number[];

/** Nothing has gone into it, whatever the tables say. */
const FREE: Receipt = [0, 0];

/** What comes back for a thing that may have been another one; `listed` is what the tables say for it as it is now. */
export const paidFor = (listed: string, receipt: Receipt = []): string =>
  less(receipt.map((item, i) => (i % 2 ? '' : `${item}_${receipt[i + 1]}`)).join('|') || listed, '');

/** What the thing carries from now on: no receipt as long as the tables say the same. */
export function receiptFor(paid: string, listed: string): number[] {
  if (!less(paid, listed) && !less(listed, paid)) return [];
  const receipt = numbers(less(paid, '')).flat();
  return receipt.length ? receipt : [...FREE];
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
