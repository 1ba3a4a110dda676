import type { Box, Button } from '#engine';
import { List } from '#engine';

/** Sections of the server list: the selected one's button looks pressed. */
export class SrvSecList<C extends Box = Box> extends List<C> {
  protected override changeCellState(cell: C, selected: boolean, index: number): void {
    super.changeCellState(cell, selected, index);
    const button = cell.getChildByName('btnSrvSec') as Button | null;
    if (button) button.selected = selected;
  }
}
