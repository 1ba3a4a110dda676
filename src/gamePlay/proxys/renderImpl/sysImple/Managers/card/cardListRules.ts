import type { Card } from '#game';
import { CardCamp, CardTool } from '#game';
import type { NoHero } from './CardGrid';

export type Entry = Card | NoHero;

const NOBODY: NoHero = { isNone: true };

const MAIN_TEAM = 0;
const fights = ({ OnlyID }: Card): number => Number(CardTool.isInTeam(OnlyID, MAIN_TEAM));

/** The strongest first, and of one level those who fight: copies of them stand behind. */
export const sortCards = (a: Card, b: Card): number =>
  b.Level - a.Level ||
  fights(b) - fights(a) ||
  b.Star - a.Star ||
  Number(b.Quality) - Number(a.Quality) ||
  CardCamp.campArr.indexOf(a.Camp) - CardCamp.campArr.indexOf(b.Camp) ||
  a.CardID - b.CardID ||
  a.OnlyID - b.OnlyID;

/** Tab 0 shows all camps. */
export const ofTab =
  (tab: number) =>
  ({ Camp }: Card): boolean =>
    tab <= 0 || Camp === CardCamp.campArr[tab - 1];

/** Each hero gets those beside it, which its panel leads on to. */
export function linkNeighbours(cards: readonly Card[]): void {
  for (const [i, card] of cards.entries()) {
    card.Prev = cards[i - 1] ?? null;
    card.Next = cards[i + 1] ?? null;
  }
}

/** Fills the room that the list has, and beyond it the last row. Without any hero there are words instead. */
export function withEmptyPlaces(cards: readonly Card[], room: number, columns: number): Entry[] {
  if (!cards.length) return [];
  const places = cards.length < room ? room : Math.ceil(cards.length / columns) * columns;
  return [...cards, ...Array<NoHero>(places - cards.length).fill(NOBODY)];
}

interface Choice {
  /** Orders heroes of the same level. */
  readonly sortKey?: 'Sign' | 'CardID' | 'OnlyID' | 'Star';
  /** At most so many; -1 is all. */
  readonly length?: number;
  readonly comparefn?: (a: Card, b: Card) => number;
}

export function byLevel({ sortKey = 'Sign', length = -1, comparefn }: Choice = {}): Card[] {
  const order = comparefn ?? ((a: Card, b: Card) => b.Level - a.Level || a[sortKey] - b[sortKey]);
  const sorted = [...CardTool.getCards()].sort(order);
  return length === -1 ? sorted : sorted.slice(0, length);
}
