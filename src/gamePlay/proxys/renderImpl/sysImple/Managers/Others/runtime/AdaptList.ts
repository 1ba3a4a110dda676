/*
 * A List that works out its own width from the number of entries before it hands them on.
 */
import type { Box, Entry } from '#engine';
import { List } from '#engine';

/** A row as long as its entries. */
export class AdaptList<C extends Box = Box> extends List<C> {
  override get array(): readonly Entry<C>[] {
    return super.array;
  }
  override set array(value: readonly Entry<C>[]) {
    // A missing or empty array leaves the width as it was.
    if (value?.length) this.width = value.length * this.cellWidth + this.spaceX * (value.length - 1);
    super.array = value;
  }
}
