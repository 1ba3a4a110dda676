/** What the player has picked, as it is now. Whatever is gone is left out. */
export function stillThere<T>(picked: readonly T[], all: readonly T[], idOf: (thing: T) => unknown): readonly T[] {
  const ids = new Set(picked.map((thing) => `${idOf(thing)}`));
  return all.filter((thing) => ids.has(`${idOf(thing)}`));
}
