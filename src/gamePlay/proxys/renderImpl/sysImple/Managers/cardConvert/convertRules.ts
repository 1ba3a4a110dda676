import type { Card } from '#game';
import { CardTool } from '#game';
import type { CardConvertTpl } from './CardConvertTpl';

const STAR = 5;

/** A hero that could be given, or one that the player would need. */
export interface Candidate {
  readonly card: Card;
  readonly has: boolean;
}

/** The heroes that each place of a conversion takes. */
export const rangesOf = ({ spendCard1, spendCard2 }: CardConvertTpl): (readonly number[])[] =>
  [spendCard1, spendCard2].filter(({ length }) => length > 0).map((range) => range.map(([form]) => form));

/** Whether a hero could be given now where these forms are taken. */
export const isFit = ({ CardID, OnlyID, Star }: Card, forms: readonly number[]): boolean =>
  forms.includes(CardID) && Star === STAR && CardTool.canConvert(OnlyID);

/** Own heroes first. Forms that the player lacks show as well. */
export function candidatesFor(forms: readonly number[], isTaken: (onlyId: number) => boolean): Candidate[] {
  const owned = forms.map((form) => CardTool.getCards().filter((card) => isFit(card, [form]) && !isTaken(card.OnlyID)));
  const missing = forms.filter((_, i) => !owned[i].length);
  return [
    ...owned.flat().map((card) => ({ card, has: true })),
    ...missing.map((form) => ({ card: CardTool.getNewCard(form), has: false })),
  ];
}
