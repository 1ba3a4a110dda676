export const FUNCTION = 68_524_000;
/** Neither camp. */
export const NEUTRAL = 0;
/** What the map shows of a city: a shop has come, somebody fights there. */
export const CityMark = { SHOP: -1, FIGHTING: 1 } as const;
/** States above it are items that lie in the city. */
export const REWARDS = 100;
/** Attacks of a day. */
export const ATTACKS = 10;
/** Moves of a day. */
export const MOVES = 10;
export const CityType = { BASE: 1, ORDINARY: 2 } as const;

interface Place {
  readonly id: number;
  readonly type: number;
  readonly camp: number;
  readonly border: readonly number[];
}

/** Cities that their camp can reach from its base by its own ones. */
export function linkedOf(cities: readonly Place[], camp: number): ReadonlySet<number> {
  const own = new Map(cities.filter((city) => city.camp === camp).map((city) => [city.id, city]));
  const linked = new Set([...own.values()].filter(({ type }) => type === CityType.BASE).map(({ id }) => id));
  for (const id of linked) for (const next of own.get(id)!.border) if (own.has(next)) linked.add(next);
  return linked;
}
