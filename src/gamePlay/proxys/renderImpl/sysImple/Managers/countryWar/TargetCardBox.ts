import type { AnyCard, LivingHero, ShownHero } from '#game';
import { HeroLifeCell } from '#game';
import { neighbours } from './neighbours';

/** Somebody else's hero, and what is left of its life in percent. */
interface TargetHero {
  readonly card: AnyCard;
  readonly display: ShownHero;
  readonly hpper: number;
}

/** A tap tells more of the hero. */
export class TargetCardBox extends HeroLifeCell<TargetHero> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { card, display } = this.dataSource ?? {};
      if (card && display) neighbours.cardInfo?.showCard({ onlyId: display.cardonlyid, tpl: card.Tpl, display });
    });
  }

  protected override heroOf({ card, hpper }: TargetHero): LivingHero<AnyCard> {
    return { card, life: hpper / 100 };
  }
}
