/** Where a fighter's place lies in the two columns of its side: whoever stands in front is next to the foe. */
const PLACES = { left: [3, 1, 5, 2, 0, 4], right: [2, 0, 4, 3, 1, 5] } as const;

/** A line-up as records show it, from heroes with their places. */
export function placed<T>(
  heroes: readonly (readonly [place: number, hero: T])[],
  isLeft: boolean,
): (T | { readonly hide: true })[] {
  const places = isLeft ? PLACES.left : PLACES.right;
  const slots: (T | { readonly hide: true })[] = places.map(() => ({ hide: true }));
  for (const [place, hero] of heroes) if (place in places) slots[places[place]] = hero;
  return slots;
}
