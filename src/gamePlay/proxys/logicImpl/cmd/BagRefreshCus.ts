/*
 * Converts the content of a container: each item goes through ItemCus, the other values pass
 * unchanged, with `btOpenCount` renamed to `btOpenCnt`.
 */
import type { stCretItems } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import type { ItemBody } from './ItemCus';
import { ItemCus } from './ItemCus';

export interface BagRefresh {
  readonly btPosition: number;
  readonly btOpenCnt: number;
  readonly dwSortCD: number;
  readonly arItems: readonly ItemBody[];
}

export class BagRefreshCus implements ICmdCustomizer {
  customizeBody({ btPosition, btOpenCount, dwSortCD, items }: stCretItems): BagRefresh {
    // One converter serves all items, since it keeps no state between calls.
    const item = new ItemCus();
    return { btPosition, btOpenCnt: btOpenCount, dwSortCD, arItems: items.map((old) => item.customizeBody(old)) };
  }
}
