import { Box } from '#engine';
import type { GemEntry } from './GemEntry';

/** A gem of a list, ticked when it was chosen. */
interface GemPick {
  readonly gem: GemEntry;
  readonly isIn: boolean;
  tap(): void;
}

export class GemOperBox extends Box<GemPick | 'empty'> {
  override get dataSource(): GemPick | 'empty' {
    return super.dataSource as GemPick | 'empty';
  }
  override set dataSource(pick: GemPick | 'empty') {
    super.dataSource = pick;
    if (!pick) return;
    const isEmpty = pick === 'empty';
    const icon = this.nodes.ctn;
    this.mouseEnabled = !isEmpty;
    icon.canOperate = false;
    icon.visible = !isEmpty;
    if (!isEmpty) icon.dataSource = pick.gem.data;
    this.nodes.mask.visible = !isEmpty && pick.isIn;
  }

  override onTap(): void {
    if (this.dataSource !== 'empty') this.dataSource.tap();
  }
}
