import type { Box, Button, Holds } from '#engine';
import { List } from '#engine';

type SectionCell = Box & Holds<{ readonly btnSrvSec: Button }>;

/** Sections of the server list: the selected one's button looks pressed. */
export class SrvSecList<C extends SectionCell = SectionCell> extends List<C> {
  protected override changeCellState(cell: C, selected: boolean, index: number): void {
    super.changeCellState(cell, selected, index);
    cell.nodes.btnSrvSec.selected = selected;
  }
}
