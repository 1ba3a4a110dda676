import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Features that the hall leads to, as soon as there are such. */
interface Neighbours {
  readonly shopManager?: { openByType(type: number, subType: number): void };
  /** The pass of the hall. */
  readonly weaponStoreReward?: Pick<ManagerBase, 'openMe'>;
}

export const neighbours = neighboursOf<Neighbours>();
