/*
 * Hands something that a step costs to the node that draws it.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';

/** Something that a step costs. */
export class StarCostCell extends Box<ItemEntry> {
  override set dataSource(cost: ItemEntry | null) {
    super.dataSource = cost;
    if (cost) this.nodes.cost.setItem(cost);
  }
}
