import { Box } from '#engine';
import type { GridEntry } from '../../grid/GridItem';
import { IconGrid } from '../../grid/IconGrid';

/** A thing that the player can choose to be used up. */
export interface Pick {
  readonly item: GridEntry;
  readonly isChosen: boolean;
}

export class PickedCell extends Box<Pick> {
  override set dataSource(pick: Pick) {
    super.dataSource = pick;
    if (!pick) return;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = pick.item;
    this.getChildByName('chosen')!.visible = pick.isChosen;
  }
}
