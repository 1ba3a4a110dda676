import type { GridEntry } from '../grid/GridItem';
import { IconGridNameCellL } from '../Others/IconGridNameCellL';

/** Something that a draw can give, with its name and its share. */
export class DrawnPrize extends IconGridNameCellL {
  override set dataSource(prize: GridEntry & { readonly rate: string }) {
    super.dataSource = prize;
    if (prize) this.nodes.labRate.text = prize.rate;
  }
}
