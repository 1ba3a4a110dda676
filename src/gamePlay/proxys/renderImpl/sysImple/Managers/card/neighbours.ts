import type { Card } from '#game';
import { neighboursOf } from '#game';

/** Features that the list of heroes leads to, as soon as there are such. */
interface Neighbours {
  readonly cardLibraManager?: { onBagRefresh?(): void };
  readonly conferGodManager?: { isUnSet(card: Card): boolean };
  readonly fashionShopManager?: { openMe(): boolean };
  readonly levelShareMaster?: { openMe(): boolean };
  readonly cardRecommTeamPanel?: { openMe(): boolean };
}

export const neighbours = neighboursOf<Neighbours>();
