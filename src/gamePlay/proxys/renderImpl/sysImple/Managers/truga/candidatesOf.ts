import type { Card } from '#game';

type Hero = Pick<Card, 'Sign' | 'Star'>;

/**
 * Of each kind of hero the first one may stand, and whoever stands already: in the first one's place when it isn't weaker, else
 * besides. `heroes` begin with the most stars.
 */
export function candidatesOf<H extends Hero>(heroes: readonly H[], stands: (hero: H) => boolean): H[] {
  const chosen: H[] = [];
  for (const hero of heroes) {
    const known = chosen.findIndex(({ Sign }) => Sign === hero.Sign);
    if (known < 0) chosen.push(hero);
    else if (stands(hero) && hero.Star >= chosen[known].Star) chosen[known] = hero;
    else if (stands(hero)) chosen.push(hero);
  }
  return chosen;
}
