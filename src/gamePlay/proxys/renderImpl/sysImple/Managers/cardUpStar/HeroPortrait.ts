import { Box, Label } from '#engine';
import type { Card } from '#game';
import { CardTool, EditorImg } from '#game';
import { CardStarList } from './CardStarList';

/** A hero's whole picture, with its stars. */
export class HeroPortrait extends Box<Card> {
  override set dataSource(card: Card | null) {
    super.dataSource = card;
    if (!card?.Tpl) return;
    this.getChildByName('art', EditorImg)!.resID = card.picture;
    this.getChildByName('stars', CardStarList)!.Star = card.Star;
    const name = this.getChildByName('labName', Label);
    if (name) name.text = CardTool.canRise(card.Tpl) ? `${card.Name} · ${CardTool.getRiseTxt(card.Star)}` : card.Name;
  }
}
