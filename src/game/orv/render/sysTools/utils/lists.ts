import { isEmpty } from './isEmpty';

type Fields = Readonly<Record<string, unknown>>;

/** Puts the item in the place of the one with the same key, or adds it. True when it was added. */
export function addOrUpdateItem<T extends object>(
  collect: T[] | Record<string, T>,
  item: T,
  itemKey: keyof T & string,
  listItemKey: keyof T & string = itemKey,
): boolean {
  const key = item[itemKey];
  if (Array.isArray(collect)) {
    const index = collect.findIndex((entry) => entry[listItemKey] === key);
    if (index < 0) collect.push(item);
    else collect[index] = item;
    return index < 0;
  }
  if (typeof collect !== 'object' || collect === null) return true;
  const isNew = isEmpty(collect[`${key}`]);
  collect[`${key}`] = item;
  return isNew;
}

/** The first entries, or with `rest` those after them. */
export const cutArray = <T>(list: readonly T[], count: number, rest = false): T[] =>
  rest ? list.slice(count) : list.slice(0, count);

export const last = <T>(list: readonly T[]): T | undefined => list.at(-1);

export const findFirstItem = <T extends object>(list: readonly T[], field: keyof T, value: unknown): T | undefined =>
  list.find((entry) => entry[field] === value);

export const findIndex = <T>(list: readonly T[], test: (entry: T) => boolean): number => list.findIndex(test);

export const uniq = <T>(list: readonly T[]): T[] => [...new Set(list)];

export const union = <T>(a: readonly T[], b: readonly T[]): T[] => uniq([...a, ...b]);

export const compact = <T>(list: readonly T[]): T[] => list.filter((entry) => !isEmpty(entry));

export const flattenDeep = (list: readonly unknown[]): unknown[] => list.flat(Number.POSITIVE_INFINITY);

/** The entries of several lists in one; the lists can be a record's fields. */
export const flatMap = <T>(lists: readonly (T | readonly T[])[] | Readonly<Record<string, T | readonly T[]>>): T[] =>
  Object.values(lists as Fields).flat() as T[];

/** What the other list lacks. */
export const differenceWith = <T>(
  list: readonly T[],
  other: readonly T[],
  same: (a: T, b: T) => boolean = Object.is,
): T[] => list.filter((entry) => !other.some((each) => same(entry, each)));
