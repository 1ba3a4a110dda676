import type { Int64, stBaseItemInfo } from '#netData';

/** Each id once, however often a request names it. */
export const once = <T extends Int64>(ids: readonly T[]): T[] => [...new Map(ids.map((id) => [`${id}`, id])).values()];

/** The numbers of each entry: "0_5_1|1_5_1". */
export const numbers = (text = ''): number[][] =>
  text
    .split('|')
    .filter(Boolean)
    .map((part) => part.split('_').map(Number));

/** So many times as much of "701002_500|206006_1". */
export const multiplied = (items: string, times: number): string =>
  numbers(items)
    .map(([id, count]) => `${id}_${count * times}`)
    .join('|');

/** "701002_500|521001_20" as a list. */
export const asList = (items: string): stBaseItemInfo[] =>
  items
    .split('|')
    .filter(Boolean)
    .map((item) => item.split('_').map(Number))
    .map(([itemid, itemcount = 1]) => ({ itemid, itemcount }));

export const oneOfEach = (ids: readonly number[]): string => ids.map((id) => `${id}_1`).join('|');

/** The same with each item once: players see what they got in all. */
export function summed(items: string): string {
  const counts = new Map<number, number>();
  for (const { itemid, itemcount } of asList(items)) counts.set(itemid, (counts.get(itemid) ?? 0) + Number(itemcount));
  return [...counts].map(([item, count]) => `${item}_${count}`).join('|');
}
