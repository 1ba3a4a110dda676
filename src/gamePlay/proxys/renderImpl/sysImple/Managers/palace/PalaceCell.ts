import type { Card } from '#game';
import { CardGrid } from '#game';
import type { PalaceHero } from './palaceHeroes';

/** A hero that the palace can work on. */
export class PalaceCell extends CardGrid<PalaceHero> {
  override set dataSource(hero: PalaceHero) {
    super.dataSource = hero;
    this.gray = hero?.isBusy ?? false;
  }

  protected override cardOf(hero: PalaceHero): Card | null {
    return hero?.card ?? null;
  }
}
