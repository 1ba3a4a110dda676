/*
 * Shows a grade with its badge, name and gifts, and marks the one that is the player's.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';

/** What a grade gives. */
interface GradeGift {
  readonly name: string;
  readonly icon: string;
  readonly items: readonly ItemEntry[];
  /** The player has it. */
  readonly isMine?: boolean;
}

export class GradeGiftCell extends Box<GradeGift> {
  override set dataSource(gift: GradeGift) {
    super.dataSource = gift;
    // A cell can be given nothing; its nodes then stay as they were.
    if (!gift) return;
    const { icon, isMine = false, items, name } = gift;
    this.nodes.imgMine.visible = this.nodes.labMine.visible = isMine;
    this.nodes.labLevName.text = name;
    // The list gets an array of its own, as items is readonly.
    this.nodes.listRwd.array = [...items];
    this.nodes.imgBadge.skin = `icon/${icon}`;
  }
}
