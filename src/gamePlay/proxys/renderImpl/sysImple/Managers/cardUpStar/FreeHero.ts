import { Box } from '#engine';
import type { Card } from '#game';

/** A hero who stands in the open, not on a card. */
export class FreeHero extends Box<Card> {
  override set dataSource(card: Card | null) {
    super.dataSource = card;
    if (card?.Tpl) this.nodes.art.resID = card.picture.replace(/^card_(.*)\.png$/, 'tall_$1.webp');
  }
}
