import type { AttrPair, GridItem } from '#game';
import type { Int64 } from '#netData';

/** The camp mark of a piece of gear, and its entries: ids with their points. */
export interface MarkInfo {
  readonly i64ItemID: Int64;
  readonly nparm?: number;
  /** The camp; below 0 is none. */
  readonly mark?: number;
  readonly mark_attr?: readonly AttrPair[];
  /** The same by type. */
  readonly attrObj?: Readonly<Record<number, number>>;
  readonly entry_attr?: readonly AttrPair[];
  /** New entries that the player has yet to keep or drop. */
  readonly tmp_entry?: readonly AttrPair[];
}

/** Gear in the bag, on a hero or on somebody else's. */
export type Gear = GridItem & {
  markInfo?: MarkInfo | null;
  /** Points of all gear of the hero that shows it. */
  echoDict?: Readonly<Record<number, number>>;
};
