import { PalaceCell } from './PalaceCell';
import type { PalaceHero } from './palaceHeroes';

/** A hero that can be marked for the rollback. */
interface BackHero extends PalaceHero {
  readonly isChosen: boolean;
}

export class CardbackGrid extends PalaceCell<BackHero> {
  override set dataSource(hero: BackHero) {
    super.dataSource = hero;
    for (const mark of ['imgMask', 'selected'] as const) this.showMark(mark, hero?.isChosen ?? false);
  }
}
