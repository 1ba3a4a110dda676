import type { Box, Entry } from '#engine';
import { List } from '#engine';

/** Chests along a bar: however many there are, each stands above its share of it, and the last one above its end. */
export class EvenList<C extends Box = Box> extends List<C> {
  override get array(): readonly Entry<C>[] {
    return super.array;
  }
  override set array(value: readonly Entry<C>[]) {
    const count = Math.max(1, value?.length ?? 0);
    this.repeatX = count;
    this.spaceX = Math.floor(this.width / count) - this._cell;
    super.array = value;
  }

  protected override indentOf(): number {
    return this.cellWidth - this._cell / 2;
  }

  private get _cell(): number {
    return this.cellWidth - this.spaceX;
  }
}
