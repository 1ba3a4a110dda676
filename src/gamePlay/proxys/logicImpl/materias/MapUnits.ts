import type { CretLocation } from '../cmd/CretLocationCus';
import type { ItemRecord } from '../ItemRecord';

/** A creature of which little is known. */
export interface SimpleCret {
  readonly tmpId: number;
  readonly baseId: number;
  readonly location?: CretLocation;
}

/** An item that lies on the map. */
export interface DroppedItem extends ItemRecord {
  readonly dwItemTmpId: number;
  /** Its cell. */
  readonly dwCurx: number;
  readonly dwCury: number;
  dropTime?: number;
  dwCreateTime?: number;
}
