/** What one draw can give, and how often of all. */
export interface Chance {
  readonly item: number;
  readonly count: number;
  /** Against the sum of all chances. */
  readonly weight: number;
}

/** Chances as tables write them: "item_count_weight|…". */
export const chancesIn = (text: string): Chance[] =>
  text
    .split('|')
    .filter(Boolean)
    .map((part) => part.split('_').map(Number))
    .map(([item, count = 1, weight = 1]) => ({ item, count, weight }));

/** What packs give that are drawn first: "item" is the pack. */
export const unpacked = (packs: readonly Chance[], contentsOf: (pack: number) => readonly Chance[]): Chance[] =>
  packs.flatMap((pack) => {
    const contents = contentsOf(pack.item);
    const all = contents.reduce((sum, { weight }) => sum + weight, 0);
    return contents.map((chance) => ({ ...chance, weight: (pack.weight * chance.weight) / all }));
  });

/** The same with their share of all draws, the rarest first. What stands there twice is told once. */
export function sharesOf<C extends Chance>(chances: readonly C[]): readonly (C & { readonly share: number })[] {
  const all = chances.reduce((sum, { weight }) => sum + weight, 0);
  const sums = new Map<string, C>();
  for (const chance of chances) {
    const key = `${chance.item}_${chance.count}`;
    sums.set(key, { ...chance, weight: chance.weight + (sums.get(key)?.weight ?? 0) });
  }
  return [...sums.values()]
    .filter(({ weight }) => weight > 0)
    .map((chance) => ({ ...chance, share: chance.weight / all }))
    .sort((a, b) => a.share - b.share);
}

/** "0.4%" */
export const percentOf = (share: number): string => `${Number((100 * share).toFixed(share < 0.0001 ? 4 : 2))}%`;
