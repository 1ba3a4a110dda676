import type { Card } from '#game';
import { CardGrid } from '#game';

/** A hero that could be changed, grey while it is busy. */
export class YYHeroCell extends CardGrid<Card> {
  override set dataSource(card: Card) {
    super.dataSource = card;
    this.gray = !!card && card.dutyFor('exchange') !== 0;
  }
}
