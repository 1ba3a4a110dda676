import { HeroLifeCell } from '#game';

/** A hero of the crawl's team. */
export class FRiftFellowStateCell extends HeroLifeCell {
  isDead(): boolean {
    return !this.dataSource || this.dataSource.life <= 0;
  }
}
