import type { Chance } from '#game';

/** For who has the look already. */
export const INSTEAD = 209103;

/** What dust hides: `chances` of the table, where the look `prize` is known already or not. */
export const dustChances = (chances: readonly Chance[], prize: number, isKnown: boolean): Chance[] =>
  chances.map((chance) => (chance.item === prize && isKnown ? { ...chance, item: INSTEAD } : chance));
