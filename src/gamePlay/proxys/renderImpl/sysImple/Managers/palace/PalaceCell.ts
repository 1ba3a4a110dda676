import type { Card } from '#game';
import { CardGrid } from '#game';
import type { PalaceHero } from './palaceHeroes';

/** A hero that the palace can work on. */
export class PalaceCell<T extends PalaceHero = PalaceHero> extends CardGrid<T> {
  override set dataSource(hero: T) {
    super.dataSource = hero;
    this.gray = hero?.isBusy ?? false;
  }

  protected override cardOf(hero: T): Card | null {
    return hero?.card ?? null;
  }
}
