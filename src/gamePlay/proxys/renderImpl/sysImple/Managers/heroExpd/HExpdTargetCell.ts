/*
 * Turns a foe told by the server into a card with its share of life: 30 of 120 gives 0.25. A
 * maximum of 0 divides by 1 instead.
 */
import type { AnyCard, LivingHero } from '#game';
import { CardTool, HeroLifeCell } from '#game';
import type { stExpeditionHero } from '#netData';

/** Somebody who bars the way. */
export class HExpdTargetCell extends HeroLifeCell<stExpeditionHero> {
  protected override heroOf({ hero, hpMax, hpnow }: stExpeditionHero): LivingHero<AnyCard> | null {
    const card = CardTool.getNewCard(hero?.cardid ?? 0, true);
    return card ? { card, life: Number(hpnow) / (Number(hpMax) || 1) } : null;
  }
}
