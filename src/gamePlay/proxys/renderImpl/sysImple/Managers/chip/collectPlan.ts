/** An antique that could go into the collection. */
interface Spare {
  readonly id: string;
  /** 0 is none. */
  readonly suit: number;
  readonly level: number;
}

/** Pieces that suits ask for, the most first. */
const TARGETS = [6, 4, 2];

/** Fills free places: first what completes suits, then the plainest. `counts` are pieces that the hero has of each. */
export function collectPlan(
  free: readonly number[],
  spares: readonly Spare[],
  counts: ReadonlyMap<number, number>,
): { readonly id: string; readonly posx: number }[] {
  const places = [...free];
  const rest = [...spares].sort((a, b) => a.level - b.level);
  const plan: { id: string; posx: number }[] = [];
  const take = (spare: Spare): void => {
    rest.splice(rest.indexOf(spare), 1);
    plan.push({ id: spare.id, posx: places.shift()! });
  };
  const done = new Set<number>();
  for (const target of TARGETS) {
    const suits = [...counts].filter(([suit, count]) => suit && count < target && !done.has(suit));
    for (const [suit, count] of suits.sort(([, a], [, b]) => b - a)) {
      const own = rest.filter((spare) => spare.suit === suit).slice(0, target - count);
      if (own.length < target - count || places.length < own.length) continue;
      own.forEach(take);
      done.add(suit);
    }
  }
  while (places.length && rest.length) take(rest[0]);
  return plan;
}
