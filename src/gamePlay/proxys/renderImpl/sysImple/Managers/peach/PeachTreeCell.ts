/*
 * Draws one tree of the way as past, present or still ahead, by comparing its index with the
 * player's tree.
 */
import { Box } from '#engine';

interface ShownTree {
  readonly index: number;
  /** The one that the player stands at. */
  readonly current: number;
  readonly hasGift: boolean;
}

/** A tree of the way through the orchard. */
export class PeachTreeCell extends Box<ShownTree> {
  override set dataSource(tree: ShownTree) {
    super.dataSource = tree;
    // A cell can be handed no data; it then keeps its former look.
    if (!tree) return;
    const { current, hasGift, index } = tree;
    const look = index < current ? 'Past' : index > current ? 'Ahead' : 'Now';
    this.nodes.imgTree.skin = skins[look];
    this.nodes.imgNow.visible = look === 'Now';
    this.nodes.imgDone.visible = look === 'Past';
    this.nodes.imgLock.visible = look === 'Ahead';
    // Gifts are announced just for trees ahead; for index 4 at tree 4 the picture is already
    // hidden.
    this.nodes.imgGift.visible = hasGift && look === 'Ahead';
    this.nodes.labTree.text = `第${index}株`;
  }
}

const skins = {
  Past: 'ui/modes/orchardPast.webp',
  Now: 'ui/modes/orchardNow.webp',
  Ahead: 'ui/modes/orchardAhead.webp',
} as const;
