const SEATS = [0, 1, 2, 3, 4, 5];

/** Where borrowed heroes stand: they take the free places, then those of the lowest levels. */
export const joinedPlaces = (levels: ReadonlyMap<number, number>, count: number): readonly number[] =>
  SEATS.toSorted((a, b) => (levels.get(a) ?? 0) - (levels.get(b) ?? 0)).slice(0, count);
