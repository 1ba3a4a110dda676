/** What decides who fights together. */
export interface Recruit {
  readonly OnlyID: number;
  /** The kind of hero: all its stars share it. */
  readonly Sign: number;
  readonly Cp: number;
  readonly job: number;
  /** The hero it is linked with; 0 is none. */
  readonly linkOnlyId: number;
}

const isLinked = (a: Recruit, b: Recruit): boolean =>
  a.OnlyID !== b.OnlyID && (a.linkOnlyId === b.OnlyID || b.linkOnlyId === a.OnlyID);

/** Why a hero can't stand beside these. */
export function clashOf(hero: Recruit, others: readonly Recruit[]): 'same kind' | 'linked' | null {
  if (others.some(({ Sign }) => Sign === hero.Sign)) return 'same kind';
  return others.some((other) => isLinked(hero, other)) ? 'linked' : null;
}

/** The strongest team without clashes, in the order of its places: guards first. */
export function strongest<T extends Recruit>(heroes: readonly T[], most: number): T[] {
  const team: T[] = [];
  for (const hero of heroes.toSorted((a, b) => b.Cp - a.Cp)) {
    if (team.length === most) break;
    if (!clashOf(hero, team)) team.push(hero);
  }
  return team.sort((a, b) => a.job - b.job);
}
