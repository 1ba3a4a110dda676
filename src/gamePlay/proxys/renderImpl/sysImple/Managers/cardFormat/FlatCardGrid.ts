import { Box } from '#engine';
import type { Card } from '#game';
import { neighbours } from './neighbours';

/** A hero in a list: gray while it stands on the altar. A tap on another player's shows it. */
export class FlatCardGrid extends Box<Card> {
  override set dataSource(card: Card | null) {
    super.dataSource = card;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = card && { dwBaseId: Number(card.Tpl.actID), dwCount: 1, card };
    const isAway = !!card?.OnlyID && neighbours.conferGodManager?.isUnSet(card) === false;
    icon.gray = isAway;
    this.nodes.imgAltar.visible = isAway;
    if (card?.Data.disInfo?.click) icon.on('click', this, this._showOwner);
    else icon.off('click', this);
  }

  private _showOwner(): void {
    const card = this.dataSource;
    if (card) neighbours.cardInfo?.showCard({ onlyId: card.OnlyID, tpl: card.Tpl, display: card.Data.disInfo });
  }
}
