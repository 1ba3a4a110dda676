import type { Card } from '#game';
import { CardCamp } from '#game';

/** A hero in a list of the palace. */
export interface PalaceHero {
  readonly card: Card;
  readonly isBusy: boolean;
}

/** Free ones first, and of these the least grown. */
export function sortHeroes(cards: readonly Card[]): Card[] {
  const duties = new Map(cards.map((card) => [card, Math.abs(card.disOper())]));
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

/** Tab 0 shows all camps. `exclusions` are duties that don't count here. */
export function heroesOf(cards: readonly Card[], tab: number, exclusions: readonly number[]): PalaceHero[] {
  const ofCamp = cards.filter(({ Camp }) => tab <= 0 || Camp === CardCamp.campArr[tab - 1]);
  return sortHeroes(ofCamp).map((card) => ({ card, isBusy: card.disOper(false, 0, null, exclusions) !== 0 }));
}
