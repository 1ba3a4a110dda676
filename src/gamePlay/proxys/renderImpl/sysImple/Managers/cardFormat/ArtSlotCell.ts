import { Box } from '#engine';
import { EditorImg } from '#game';
import type { ArtSlot } from './AidedLineUps';

/** A slot for one of the main character's arts. */
export class ArtSlotCell extends Box<ArtSlot> {
  override set dataSource(slot: ArtSlot | null) {
    super.dataSource = slot;
    this.getChildByName('icon', EditorImg)!.resID = slot?.tpl?.xiaoIcon ?? '';
    this.getChildByName('imgLock')!.visible = slot?.isLock ?? false;
    this.getChildByName('imgAdd')!.visible = slot !== null && !slot.isLock && !slot.tpl;
  }
}
