/*
 * Shows a hero as an item icon that takes no taps, by wrapping the card in an entry with a count
 * of 1.
 */
import { Box } from '#engine';
import type { AnyCard } from '#game';

/** A hero who guards a convoy. */
export class EscortDetaiCardBox extends Box<AnyCard> {
  override set dataSource(card: AnyCard) {
    super.dataSource = card;
    if (!card) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: 0, dwCount: 1, card };
  }
}
