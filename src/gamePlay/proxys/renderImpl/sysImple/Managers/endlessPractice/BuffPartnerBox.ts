import { Box } from '#engine';
import type { Card } from '#game';

const WHOLE = 10_000;

/** A hero of the run, with what is left of its life. */
export class BuffPartnerBox extends Box<Card> {
  override set dataSource(card: Card) {
    super.dataSource = card;
    this.visible = !!card;
    if (!card) return;
    const icon = this.nodes.boxCard;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: 0, dwCount: 1, card };
    const life = Math.min(1, (card.ext?.hprate ?? WHOLE) / WHOLE);
    this.nodes.proHp.value = life;
    this.gray = life === 0;
  }
}
