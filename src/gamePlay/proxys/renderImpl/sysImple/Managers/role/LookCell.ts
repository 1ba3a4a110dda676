/*
 * Draws one look of a list whenever its data is set: the portrait, grey and under a lock until
 * isUnlocked agrees, and a mark on the worn one.
 */
import { Box } from '#engine';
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
    // Null has no tpl to read from.
    if (!look) return;
    const isOpen = isUnlocked(look);
    const icon = this.nodes.icon;
    icon.resID = `${look.tpl.headFrame}.png`;
    icon.gray = !isOpen;
    this.nodes.lock.visible = !isOpen;
    this.nodes.Select.visible = look.isWorn;
  }
}
