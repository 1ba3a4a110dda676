/*
 * Draws a hero from its card each time the data is set. The name label is optional, and a card
 * without a template leaves what was drawn before.
 */
import { Box } from '#engine';
import type { Card } from '#game';
import { CardTool } from '#game';

/** A hero's whole picture, with its stars. */
export class HeroPortrait extends Box<Card> {
  override set dataSource(card: Card | null) {
    super.dataSource = card;
    if (!card?.Tpl) return;
    this.nodes.art.resID = card.picture;
    this.nodes.stars.Star = card.Star;
    const name = this.nodes.labName;
    if (name) name.text = CardTool.canRise(card.Tpl) ? `${card.Name} · ${CardTool.getRiseTxt(card.Star)}` : card.Name;
  }
}
