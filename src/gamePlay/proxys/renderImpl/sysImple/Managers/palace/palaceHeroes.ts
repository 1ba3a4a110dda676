import type { Card, HeroUse } from '#game';
import { CardCamp } from '#game';

/** A hero in a list of the palace. */
export interface PalaceHero {
  readonly card: Card;
  readonly isBusy: boolean;
}

/** Free ones first, and of these the least grown. */
export function sortHeroes(cards: readonly Card[], use: HeroUse = 'spend'): Card[] {
  const duties = new Map(cards.map((card) => [card, Math.abs(card.dutyFor(use))]));
  const campOf = ({ Camp }: Card): number => CardCamp.campArr.indexOf(Camp);
  return cards.toSorted(
    (a, b) =>
      duties.get(a)! - duties.get(b)! ||
      a.Star - b.Star ||
      campOf(a) - campOf(b) ||
      a.CardID - b.CardID ||
      a.CP2 - b.CP2 ||
      a.OnlyID - b.OnlyID,
  );
}

/** Tab 0 shows all camps. */
export function heroesOf(cards: readonly Card[], tab: number, use: HeroUse = 'spend'): PalaceHero[] {
  const ofCamp = cards.filter(({ Camp }) => tab <= 0 || Camp === CardCamp.campArr[tab - 1]);
  return sortHeroes(ofCamp, use).map((card) => ({ card, isBusy: card.dutyFor(use) !== 0 }));
}
