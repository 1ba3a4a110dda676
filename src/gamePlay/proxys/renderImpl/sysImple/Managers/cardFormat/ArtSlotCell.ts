import { Box } from '#engine';
import type { ArtSlot } from './AidedLineUps';

/** A slot for one of the main character's arts. */
export class ArtSlotCell extends Box<ArtSlot> {
  override set dataSource(slot: ArtSlot | null) {
    super.dataSource = slot;
    this.nodes.icon.resID = slot?.tpl?.xiaoIcon ?? '';
    this.nodes.imgLock.visible = slot?.isLock ?? false;
    this.nodes.imgAdd.visible = slot !== null && !slot.isLock && !slot.tpl;
  }
}
