/** A kind of card, and how many of it. */
export interface Planned<K> {
  readonly tpl: K;
  readonly count: number;
}

/**
 * Cards of these kinds, the shortest first, that cover the time as closely as what is held allows. Where the shorter
 * ones can't cover the rest, one more of the longer kind does.
 */
export function planCards<K extends { readonly speed: number }>(
  kinds: readonly K[],
  heldOf: (kind: K) => number,
  time: number,
): Planned<K>[] {
  const tpl = kinds.at(-1);
  if (!tpl) return [];
  const held = heldOf(tpl);
  const used = Math.min(Math.floor(time / tpl.speed), held);
  const rest = time - used * tpl.speed;
  const smaller = rest > 0 ? planCards(kinds.slice(0, -1), heldOf, rest) : [];
  if (rest > 0 && timeOf(smaller) < rest && held > used) return [{ tpl, count: used + 1 }];
  return used ? [...smaller, { tpl, count: used }] : smaller;
}

/** In seconds. */
export const timeOf = (plan: readonly Planned<{ readonly speed: number }>[]): number =>
  plan.reduce((sum, { count, tpl }) => sum + count * tpl.speed, 0);
