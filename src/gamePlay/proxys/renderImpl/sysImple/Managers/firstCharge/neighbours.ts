import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** What is bought, and where else a payment leads, as soon as there are such. */
interface Neighbours {
  readonly activityMan?: {
    readonly chargeData: Readonly<Record<number, { readonly boughttimes: number }>>;
  };
  readonly hundredManager?: ManagerBase;
  readonly hundredAlterManager?: ManagerBase & { isOpenTime(): boolean };
}

export const neighbours = neighboursOf<Neighbours>();
