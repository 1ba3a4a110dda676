import type { AnyCard, Card } from '#game';
import { SysRef } from '#game';
import { OverLordPagodaBagBox } from './OverLordPagodaBagBox';

/** One of the player's wishes; an empty one leads to the choice. */
export class OverLordShopBox extends OverLordPagodaBagBox<{ readonly card: Card | null }> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SysRef.overlordwishhero.openMe());
  }

  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    this.showMark('ctn', card !== null);
    this.showMark('add', card === null);
  }
}
