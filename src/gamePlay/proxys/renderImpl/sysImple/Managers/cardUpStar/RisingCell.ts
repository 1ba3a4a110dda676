/*
 * Adapts the card grid to entries that wrap a hero, and turns an entry's tip flag into the grid's
 * 'tip' mark.
 */
import type { Card } from '#game';
import { CardGrid } from '#game';
import type { RisingHero } from './risingHeroes';

/** A hero that the palace can raise. */
export class RisingCell extends CardGrid<RisingHero> {
  override set dataSource(hero: RisingHero) {
    super.dataSource = hero;
    this.showMark('tip', hero?.tip ?? false);
  }

  protected override cardOf(hero: RisingHero): Card | null {
    return hero?.card ?? null;
  }
}
