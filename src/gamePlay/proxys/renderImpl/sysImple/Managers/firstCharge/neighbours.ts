import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** A pass for draws, while it runs. */
type DrawPass = ManagerBase & { isOpenTime(): boolean };

/** What is bought, and where else a payment leads, as soon as there are such. */
interface Neighbours {
  readonly activityMan?: {
    readonly chargeData: Readonly<Record<number, { readonly boughttimes: number }>>;
  };
  readonly hundredManager?: DrawPass;
  readonly hundredAlterManager?: DrawPass;
}

export const neighbours = neighboursOf<Neighbours>();
