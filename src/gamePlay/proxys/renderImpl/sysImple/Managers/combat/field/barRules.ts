/** The companion, 1 to 3, that acts next: one a round in turn, also in place of those that are missing. */
export function actsNext(round: number, justActed: boolean): number {
  if (round < 2) return 1;
  return ((round - (justActed ? 1 : 2)) % 3) + 1;
}

/** Rounds until an art comes again, a round later. */
export const nextCount = (count: number, cooldown: number): number => (count || cooldown) - 1;

/** By the lead in guard score; 0 below the first. */
export function fateLevel(
  levels: readonly { readonly id: number; readonly weiShiCha: number }[],
  lead: number,
): number {
  return levels.findLast(({ weiShiCha }) => lead >= weiShiCha)?.id ?? 0;
}
