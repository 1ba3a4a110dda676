import type { Card } from '#game';
import { neighboursOf } from '#game';

/** Features that the palace asks, as soon as there are such. */
interface Neighbours {
  /** The level crystal: heroes that have a level of their own. */
  readonly levelShareMaster?: { openMe(): boolean; getTopCrad?(): readonly Card[] };
  readonly shopManager?: { openByType(type: number, subType: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
