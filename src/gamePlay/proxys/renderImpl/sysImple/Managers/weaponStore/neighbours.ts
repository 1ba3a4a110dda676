import { neighboursOf } from '#game';

/** Features that the hall leads to, as soon as there are such. */
interface Neighbours {
  readonly shopManager?: { openByType(type: number, subType: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
