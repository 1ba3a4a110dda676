import type { AnyCard } from '#game';
import { SysRef } from '#game';
import { OverLordPagodaBagBox } from './OverLordPagodaBagBox';

/** A hero that can be wished for, in the shop and in the choice above it. A tap turns the wish over. */
export class OverLordWishBox extends OverLordPagodaBagBox {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const card = this.dataSource?.card;
      if (!card) return;
      const { overlordHeroShop, overlordwishhero } = SysRef;
      if (overlordwishhero.isOpen) overlordwishhero.setInSelectCard(card);
      else overlordHeroShop.toggleWish(card);
    });
  }

  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    const { overlordHeroShop, overlordwishhero } = SysRef;
    const holder = overlordwishhero.isOpen ? overlordwishhero : overlordHeroShop;
    this.showMark('chosen', !!card && holder.isInWishArr(card.Sign));
  }
}
