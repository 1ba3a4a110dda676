import { neighboursOf } from '#game';

interface Neighbours {
  /** The caravan that loses divine gear on its way. */
  readonly escort?: { openMe(): boolean };
  readonly shopManager?: { openByType(type: number, shelf?: number): void };
  readonly bagManager?: { refreshItems(): void };
}

export const neighbours = neighboursOf<Neighbours>();
