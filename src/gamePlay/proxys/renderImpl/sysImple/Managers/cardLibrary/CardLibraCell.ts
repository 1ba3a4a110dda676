import { CardGrid, CardTpl, SysRef } from '#game';
import type { GalleryEntry } from './galleryEntries';

/** A hero of the gallery: grey until the player has met it. What it has to give lies on it. */
export class CardLibraCell extends CardGrid<GalleryEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnClaim.on('click', this, (event) => {
      // The list would open the hero.
      event.stopPropagation();
      SysRef.cardLibraManager.claim(this.dataSource.card.Sign);
    });
  }

  override get dataSource(): GalleryEntry {
    return super.dataSource;
  }
  override set dataSource(entry: GalleryEntry) {
    super.dataSource = entry;
    const { card, isHad, level, lockType, star, tip } = entry;
    const icon = this.nodes.ctn;
    const Tpl = CardTpl.queryBySign(card.Sign).find((form) => form.star === star) ?? card.Tpl;
    icon.dataSource = { dwBaseId: 0, dwCount: 1, card: { Tpl, Level: level } };
    icon.gray = !isHad;
    this.showMark('lock', lockType === 0);
    this.showMark('btnClaim', tip);
  }

  protected override cardOf({ card }: GalleryEntry) {
    return card;
  }
}
