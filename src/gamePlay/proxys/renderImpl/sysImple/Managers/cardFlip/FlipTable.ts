/*
 * Scales and centres its children as a grid, once on waking and again at each resize. The first
 * child's size stands for all when the scale is worked out.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';

const GAP = 14;
const COLUMNS = [4, 3];

/** Deals its cards in as many columns as make them largest: three on tall phones, else four. */
export class FlipTable extends Box {
  protected override onAwake(): void {
    super.onAwake();
    this.on('resize', this, this._deal);
    this._deal();
  }

  private _deal(): void {
    const cards = this.children;
    const [card] = cards;
    if (!card) return;
    // Twelve cards make 3 rows of four or 4 rows of three; the smaller of the two scales keeps the
    // grid inside in both directions.
    const sizes = COLUMNS.map((columns) => {
      const rows = Math.ceil(cards.length / columns);
      const wide = (this.width - (columns - 1) * GAP) / (columns * card.width);
      const high = (this.height - (rows - 1) * GAP) / (rows * card.height);
      return { columns, rows, scale: Math.min(wide, high) };
    });
    const best = sizes.reduce((one, other) => (other.scale > one.scale ? other : one));
    for (const [i, each] of cards.entries()) this._put(each, i, best);
  }

  private _put(
    card: Sprite,
    i: number,
    { columns, rows, scale }: { columns: number; rows: number; scale: number },
  ): void {
    const wide = card.width * scale + GAP;
    const high = card.height * scale + GAP;
    card.scaleX = scale;
    card.scaleY = scale;
    // Each step counts a gap, also after the last card, so one GAP is added back before centring.
    card.x = (this.width - columns * wide + GAP) / 2 + (i % columns) * wide;
    card.y = (this.height - rows * high + GAP) / 2 + Math.floor(i / columns) * high;
  }
}
