import type { AnyCard, LivingHero } from '#game';
import { HeroLifeCell } from '#game';

/** Somebody else's hero, and what is left of its life in percent. */
export interface TargetHero {
  readonly card: AnyCard;
  readonly hpper: number;
}

export class TargetCardBox extends HeroLifeCell<TargetHero> {
  protected override heroOf({ card, hpper }: TargetHero): LivingHero<AnyCard> {
    return { card, life: hpper / 100 };
  }
}
