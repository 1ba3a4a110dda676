import { Box, Label } from '#engine';
import type { Card } from '#game';
import { FellowGrid } from '#game';

export interface Place {
  /** Null where nobody stands. */
  readonly card: Card | null;
}

/** A place of a line-up, with the head of who stands there. */
export class VideoHero extends Box<Place> {
  override set dataSource(place: Place) {
    super.dataSource = place;
    const { card } = place;
    const head = this.getChildByName('ctn', FellowGrid)!;
    head.visible = card !== null;
    if (card) head.dataSource = { templateInfo: card.Tpl };
    this.getChildByName('lev', Label)!.text = card ? `${card.Level}` : '';
  }
}
