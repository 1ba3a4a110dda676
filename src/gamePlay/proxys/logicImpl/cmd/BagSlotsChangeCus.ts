import type { stCretUseItemRet } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';

export interface BagSlotsChange {
  /** The position of the container. */
  readonly btBagType: number;
  readonly btMaxSlots: number;
  /** What it can grow to. */
  readonly nCanMaxSlots: number;
  /** What the next cell costs. */
  readonly nYBSlots: number;
  readonly errorCode: number;
}

export class BagSlotsChangeCus implements ICmdCustomizer {
  customizeBody(old: stCretUseItemRet): BagSlotsChange {
    return {
      btBagType: old.btBagType,
      btMaxSlots: old.btBagCount,
      nCanMaxSlots: old.maxcount,
      nYBSlots: old.buyCount,
      errorCode: old.btErrorCode,
    };
  }
}
