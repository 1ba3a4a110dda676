/*
 * Shows one card of the draw by asking its dealer for the reward at its index: a reward shows the
 * face, null shows the back.
 */
import { Box } from '#engine';
import { ItemTool } from '#game';
import type { stBaseItemInfo } from '#netData';

interface Dealer {
  /** null while the card lies face down. */
  getReward(card: number): stBaseItemInfo | null;
}

interface ShownCard {
  readonly index: number;
  readonly man: Dealer;
  readonly type: number;
}

/** A card of the treasure draw. */
export class QixiLootCard extends Box<ShownCard> {
  override set dataSource(card: ShownCard) {
    super.dataSource = card;
    // Without a card there is no dealer to ask.
    if (!card) return;
    const reward = card.man.getReward(card.index);
    const face = this.nodes.face;
    face.visible = !!reward;
    this.nodes.back.visible = !reward;
    if (reward) [face.dataSource] = ItemTool.srv2Client([reward]);
  }
}
