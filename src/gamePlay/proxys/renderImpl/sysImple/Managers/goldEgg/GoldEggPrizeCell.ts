import type { GridEntry } from '#game';
import { IconBox } from '#game';

/** Something that eggs hold, with its chance. */
export class GoldEggPrizeCell extends IconBox {
  override set dataSource(prize: GridEntry & { readonly chance: number }) {
    super.dataSource = prize;
    if (prize) this.nodes.labChance.text = `${Number((prize.chance * 100).toFixed(2))}%`;
  }
}
