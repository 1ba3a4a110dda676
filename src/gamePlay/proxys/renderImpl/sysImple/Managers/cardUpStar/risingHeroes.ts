import type { StarBook, StarEntry, StarSlot } from '#game';
import { Card, CardCamp, CardPanel, CardStarTpl, CardTool, QueryTools, slotsOf, TplTable } from '#game';

/** The way of star-ups that the palace offers. */
const IN_PALACE = 1;
const SHOWN_LEVEL = 100;

/** A hero that the palace can raise, shown as it will be. */
export interface RisingHero {
  readonly card: Card;
  readonly entry: StarEntry;
  /** Can rise now. */
  tip: boolean;
  /** The player has one of the star below. */
  isNear: boolean;
}

export function readHeroes(book: StarBook): RisingHero[] {
  const rows = TplTable.getTbl(CardStarTpl).getAll();
  return rows
    .filter(({ way }) => way === IN_PALACE)
    .flatMap(({ id, newID }) => {
      const entry = book.entryOf(id);
      const info = { cardid: newID, lev: SHOWN_LEVEL, insqua: CardTool.getQuaLev(SHOWN_LEVEL) };
      return entry ? [{ card: new Card(info), entry, tip: false, isNear: false }] : [];
    });
}

/** Its tasks are done, and nobody lends it its level. */
const isPrepared = ({ Data, Task }: Card, { task }: StarEntry): boolean =>
  !Data.own && task.every((_, i) => (Task >> i) & 1);

/** Somebody can rise now, and the player has what it takes. */
export function isReady(entry: StarEntry): boolean {
  const copies = CardTool.getCardsById(entry.cardTpl.id, 0, true, true);
  const hero = copies.find((card) => isPrepared(card, entry));
  if (!hero || !CardPanel.getMe().iscrysOk(hero)) return false;
  const { cost1, cost2 } = entry.starTpl;
  const excCardOnlyId = [hero.OnlyID];
  return QueryTools.isCardEnough({ card: cost1, comCard: cost2, useAltCard: true, useComAltCard: true, excCardOnlyId })
    .enough;
}

/** Somebody of the player's can rise in the palace now. */
export function canAnyRise(book: StarBook): boolean {
  const owned = new Set(CardTool.getCards().map(({ CardID }) => CardID));
  return [...owned].some((id) => {
    const entry = book.entryOf(id);
    return entry?.starTpl.way === IN_PALACE && isReady(entry);
  });
}

export const isNear = ({ cardTpl }: StarEntry): boolean => CardTool.getCardsById(cardTpl.id).length > 0;

/** Those of a tab: 0 is all. What can be done comes first, then what own heroes are to become, then the best. */
export function heroesOf(heroes: readonly RisingHero[], tab: number): RisingHero[] {
  const camp = CardCamp.campArr[tab - 1];
  return heroes
    .filter(({ card }) => tab === 0 || card.Camp === camp)
    .sort(
      (a, b) =>
        Number(b.tip) - Number(a.tip) ||
        Number(b.isNear) - Number(a.isNear) ||
        a.card.Camp - b.card.Camp ||
        b.card.Star - a.card.Star ||
        b.card.CardID - a.card.CardID,
    );
}

/** The hero itself comes first, then what it uses up. */
export function costsOf({ entry }: RisingHero, book: StarBook, count: (item: number) => number): StarSlot[] {
  const { camp, id, name, star } = entry.cardTpl;
  const itself = { id, camp, name, star, count: 1 };
  return slotsOf({ ...entry, cost: [itself, ...entry.cost] }, 0, book, count);
}
