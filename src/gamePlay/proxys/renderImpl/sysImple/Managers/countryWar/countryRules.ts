export const FUNCTION = 68_524_000;
/** Neither camp. */
export const NEUTRAL = 0;
/** Of a city: somebody fights there, a shop has come. */
export const SHOP = -1;
export const FIGHTING = 1;
/** States above it are items that lie in the city. */
export const REWARDS = 100;
/** Attacks of a day. */
export const ATTACKS = 10;
/** Moves of a day. */
export const MOVES = 10;
export const BASE = 1;
export const ORDINARY = 2;

interface Place {
  readonly id: number;
  readonly type: number;
  readonly camp: number;
  readonly border: readonly number[];
}

/** Cities that their camp can reach from its base by its own ones. */
export function linkedOf(cities: readonly Place[], camp: number): ReadonlySet<number> {
  const own = new Map(cities.filter((city) => city.camp === camp).map((city) => [city.id, city]));
  const linked = new Set([...own.values()].filter(({ type }) => type === BASE).map(({ id }) => id));
  for (const id of linked) for (const next of own.get(id)!.border) if (own.has(next)) linked.add(next);
  return linked;
}
