import type { Card } from '../card/cardBase/Card';
import { neighbours } from './neighbours';

const LENT = 8;
const DEPUTY = 9;
const LINKED = 11;

/** Why a hero's star can't rise, whatever is paid for it: a code of "3.56", or 0. */
export function starBarOf(card: Card): number {
  if (neighbours.cardLinkManager?.isCanUpStar(card) === false) return LINKED;
  if (card.Data.own) return LENT;
  return neighbours.cardFukushoGrid?.isSISCard(card.OnlyID) ? DEPUTY : 0;
}
