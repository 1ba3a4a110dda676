/*
 * Fills one row with the name, icon and items of a tier, and shows the mark if the tier is the
 * player's.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';

/** What a tier gives. */
interface TierGift {
  readonly name: string;
  readonly icon: string;
  readonly items: readonly ItemEntry[];
  /** The player has it. */
  readonly isMine?: boolean;
}

export class KRLevRwdCell extends Box<TierGift> {
  override set dataSource(gift: TierGift) {
    super.dataSource = gift;
    if (!gift) return;
    this.nodes.imgMine.visible = this.nodes.labMine.visible = !!gift.isMine;
    this.nodes.labLevName.text = gift.name;
    this.nodes.imgLev.resID = gift.icon;
    // Copied, so that the list cannot change the read-only items.
    this.nodes.listRwd.array = [...gift.items];
  }
}
