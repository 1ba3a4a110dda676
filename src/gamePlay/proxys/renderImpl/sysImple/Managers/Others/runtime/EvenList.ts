import type { Box, Entry } from '#engine';
import { List } from '#engine';

/** A row above a bar: however many entries there are, they share its width. */
export class EvenList<C extends Box = Box> extends List<C> {
  override get array(): readonly Entry<C>[] {
    return super.array;
  }
  override set array(value: readonly Entry<C>[]) {
    const count = value?.length ?? 0;
    if (count > 1) {
      const room = this.width - count * (this.cellWidth - this.spaceX);
      this.repeatX = count;
      this.spaceX = Math.floor(room / (count - 1));
    }
    super.array = value;
  }
}
