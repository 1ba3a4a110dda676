/** Things that are alike show once, with their number. `keyOf` says what is alike. */
export function pileUp<T extends { readonly dwCount?: number }>(
  things: readonly T[],
  keyOf: (thing: T) => string,
): T[] {
  const piles = new Map<string, T>();
  for (const thing of things) {
    const key = keyOf(thing);
    const pile = piles.get(key);
    piles.set(key, { ...(pile ?? thing), dwCount: (pile?.dwCount ?? 0) + (thing.dwCount ?? 1) });
  }
  return [...piles.values()];
}
