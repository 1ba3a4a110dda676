import type { Card } from '#game';
import { neighboursOf } from '#game';

/** Features that the list of heroes leads to, as soon as there are such. */
interface Neighbours {
  readonly cardLibraManager?: { onBagRefresh?(): void };
  readonly conferGodManager?: { isUnSet(card: Card): boolean };
  readonly fashionShopManager?: { openMe(): boolean };
  readonly levelShareMaster?: { openMe(): boolean };
  readonly cardRecommTeamPanel?: { openMe(): boolean };
  /** The page of learned skills, and its two panels. */
  readonly cardSkill?: { playEff?(): void };
  readonly skillLearn?: { closeMe(): void };
  readonly skillUp?: { closeMe(): void };
}

export const neighbours = neighboursOf<Neighbours>();
