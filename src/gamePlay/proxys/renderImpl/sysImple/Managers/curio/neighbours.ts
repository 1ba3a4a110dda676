import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Features around the hunt, as soon as there are such. */
interface Neighbours {
  /** Gifts for money that bring tokens. */
  readonly cardTableGift?: Pick<ManagerBase, 'openMe'>;
  /** The entry of the city that leads here. */
  readonly trainingManager?: object;
}

export const neighbours = neighboursOf<Neighbours>();
