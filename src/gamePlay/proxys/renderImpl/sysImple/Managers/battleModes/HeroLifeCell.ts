import { Box } from '#engine';
import type { AnyCard, Card } from '../card/cardBase/Card';

/** A hero of a run, and what is left of its life: 0 to 1. */
export interface LivingHero<C extends AnyCard = Card> {
  readonly card: C;
  readonly life: number;
}

/** A hero whose wounds stay from fight to fight, as `HeroLife` draws it. Lists of other records say in `heroOf` who it is. */
export class HeroLifeCell<T = LivingHero> extends Box<T> {
  override set dataSource(entry: T | null) {
    super.dataSource = entry;
    const hero = entry && this.heroOf(entry);
    const icon = this.nodes.card;
    const bar = this.nodes.progHP;
    const isDead = !!hero && hero.life <= 0;
    icon.canOperate = false;
    icon.visible = !!hero;
    icon.gray = isDead;
    if (hero) icon.dataSource = { dwBaseId: 0, dwCount: 1, card: hero.card };
    bar.visible = !!hero && !isDead;
    bar.value = hero?.life ?? 0;
    this.nodes.imgDead.visible = isDead;
  }

  protected heroOf(entry: T): LivingHero<AnyCard> | null {
    return entry as LivingHero;
  }
}
