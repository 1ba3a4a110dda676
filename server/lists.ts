import type { Int64, stBaseItemInfo } from '#netData';

/** Each id once, however often a request names it. */
export const once = <T extends Int64>(ids: readonly T[]): T[] => [...new Map(ids.map((id) => [`${id}`, id])).values()];

/** "701002_500|521001_20" as a list, in which each item stands once. */
export const asList = (items: string): stBaseItemInfo[] => {
  const counts = new Map<number, number>();
  for (const item of items.split('|').filter(Boolean)) {
    const [id, count = 1] = item.split('_').map(Number);
    counts.set(id, (counts.get(id) ?? 0) + count);
  }
  return Array.from(counts, ([itemid, itemcount]) => ({ itemid, itemcount }));
};
