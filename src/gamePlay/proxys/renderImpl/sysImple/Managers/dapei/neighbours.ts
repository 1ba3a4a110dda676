import type { Card, CretRow, ShownHero } from '#game';
import { neighboursOf } from '#game';

/** Features that the builds of others lead to, as soon as there are such. */
interface Neighbours {
  /** Details of somebody's hero. */
  readonly cardInfo?: { showCard(hero: { onlyId: number; tpl: CretRow; display?: ShownHero }): void };
  /** What players say of a hero. */
  readonly cardComment?: { open(card: Card): void };
}

export const neighbours = neighboursOf<Neighbours>();
