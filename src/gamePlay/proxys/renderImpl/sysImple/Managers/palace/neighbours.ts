import type { Card } from '#game';
import { neighboursOf } from '#game';

/** Features that the palace asks, as soon as there are such. */
interface Neighbours {
  /** The level crystal: heroes that have a level of their own. */
  readonly levelShareMaster?: { getTopCrad?(): readonly Card[] };
}

export const neighbours = neighboursOf<Neighbours>();
