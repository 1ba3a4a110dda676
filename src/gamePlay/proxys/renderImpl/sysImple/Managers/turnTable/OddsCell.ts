/*
 * Shows the name of a prize and its share of all turns as a percentage.
 */
import { Box } from '#engine';
import { percentOf } from '#game';

export interface WheelChance {
  readonly name: string;
  /** Of all turns. */
  readonly share: number;
}

/** A prize with its odds. */
export class OddsCell extends Box<WheelChance> {
  override set dataSource(chance: WheelChance) {
    super.dataSource = chance;
    // Given no chance, the cell keeps its texts instead of failing.
    if (!chance) return;
    this.nodes.name.text = chance.name;
    this.nodes.probability.text = percentOf(chance.share);
  }
}
