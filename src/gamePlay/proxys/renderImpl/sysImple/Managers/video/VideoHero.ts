import { Box } from '#engine';
import type { Card } from '#game';

export interface Place {
  /** Null where nobody stands. */
  readonly card: Card | null;
}

/** A place of a line-up, with the head of who stands there. */
export class VideoHero extends Box<Place> {
  override set dataSource(place: Place) {
    super.dataSource = place;
    const { card } = place;
    const head = this.nodes.ctn;
    head.visible = card !== null;
    if (card) head.dataSource = { templateInfo: card.Tpl };
    this.nodes.lev.text = card ? `${card.Level}` : '';
  }
}
