/*
 * Sizes a row of gifts to its number of items, but never wider than the cell itself, and then
 * fills it with a copy of the entries.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';

/** What an offer gives, side by side in the middle. */
export class GiftListCell extends Box<{ readonly rwds: readonly ItemEntry[] }> {
  override set dataSource(gifts: { readonly rwds: readonly ItemEntry[] }) {
    super.dataSource = gifts;
    if (!gifts) return;
    const list = this.nodes.rwds;
    const { cellWidth, spaceX } = list;
    const count = gifts.rwds.length;
    list.width = Math.min(this.width, count * cellWidth - spaceX);
    list.array = [...gifts.rwds];
  }
}
