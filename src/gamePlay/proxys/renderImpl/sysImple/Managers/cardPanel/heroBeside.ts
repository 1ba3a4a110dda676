import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { neighbours } from './neighbours';

export type Side = 'Next' | 'Prev';

/** The hero that stands beside another one in its list. Of the player's own, deputies and those that are gone are passed over. */
export function heroBeside(card: Card, side: Side, isLibra: boolean): Card | null {
  // Without a list on screen they stand as they came.
  if (card.OnlyID && !card.Prev && !card.Next && !isLibra) {
    const cards = CardTool.getCards();
    const at = cards.indexOf(card);
    return (side === 'Next' ? cards.slice(at + 1).find(isThere) : cards.slice(0, at).findLast(isThere)) ?? null;
  }
  let next = card[side];
  while (next && !isLibra && !isThere(next)) next = next[side];
  return next;
}

const isThere = ({ OnlyID }: Card): boolean =>
  CardTool.getCard(OnlyID) !== null && !neighbours.cardFukushoGrid?.isSISCard(OnlyID);
