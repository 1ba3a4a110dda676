import type { Box, Button } from '#engine';
import { List } from '#engine';

/** A list that ticks the selected cell: its child "selectBtn". */
export class CheckList<C extends Box = Box> extends List<C> {
  protected override changeCellState(cell: C, selected: boolean, index: number): void {
    super.changeCellState(cell, selected, index);
    const { selectBtn: button }: { readonly selectBtn?: Button } = cell.nodes;
    if (button) button.selected = selected;
  }
}
