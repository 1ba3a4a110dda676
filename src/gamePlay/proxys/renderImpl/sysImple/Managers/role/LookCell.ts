import { Box } from '#engine';
import { EditorImg } from '#game';
import type { LookEntry } from './lookEntries';
import { isUnlocked } from './lookEntries';

export interface ShownLook extends LookEntry {
  readonly isWorn: boolean;
}

/** A look in a list. */
export class LookCell extends Box<ShownLook> {
  override get dataSource(): ShownLook | null {
    return super.dataSource;
  }
  override set dataSource(look: ShownLook | null) {
    super.dataSource = look;
    if (!look) return;
    const isOpen = isUnlocked(look);
    const icon = this.getChildByName('icon', EditorImg)!;
    icon.resID = `${look.tpl.headFrame}.png`;
    icon.gray = !isOpen;
    this.getChildByName('lock')!.visible = !isOpen;
    this.getChildByName('Select')!.visible = look.isWorn;
  }
}
