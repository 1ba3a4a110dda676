import { Box } from '#engine';
import type { AnyCard } from '#game';
import { neighboursOf } from '#game';

/** A place of a line-up. */
export interface Slot {
  readonly card: AnyCard | null;
}

const neighbours = neighboursOf<{ readonly cardInfo?: { showCard(of: object): void } }>();

/** A hero of somebody else's line-up; a tap tells what it wears. */
export class CsCardCell extends Box<Slot> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { card } = this.dataSource ?? {};
      if (card?.Data.disInfo?.click)
        neighbours.cardInfo?.showCard({ onlyId: card.OnlyID, tpl: card.Tpl, display: card.Data.disInfo });
    });
  }

  override set dataSource(slot: Slot) {
    super.dataSource = slot;
    this.visible = !!slot?.card;
    if (!slot?.card) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: 0, dwCount: 1, card: slot.card };
  }
}
