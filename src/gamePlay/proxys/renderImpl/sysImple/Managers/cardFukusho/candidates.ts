import type { Card } from '#game';
import { CardAttrTpl, CardCamp, CardTool, CardTpl, GamePlayTpl, SysRef } from '#game';
import { Wanted } from './Wanted';

const MIN_STAR = 482; // 副将的最低星级

const wantedAt = ({ Sign }: Card, place: number) => CardAttrTpl.queryByID(Sign)?.fujiang[place];

export const sisCardMinStar = (): number => GamePlayTpl.queryValueByID(MIN_STAR);

/** Whom a place waits for: "仙族英雄", or a name. */
export function wantedWords(card: Card, place: number): string {
  const { type, value = 0 } = wantedAt(card, place) ?? {};
  if (type === Wanted.HERO) return CardTpl.queryFirstBySign(value)?.name ?? '';
  return type === Wanted.CAMP ? `${CardCamp.getNameTitle(value, false)}英雄` : '';
}

/** Those who fit a place, busy ones too. */
export function fittingHeroes(card: Card, place: number): Card[] {
  const { type, value = 0 } = wantedAt(card, place) ?? {};
  const ofKind =
    type === Wanted.HERO ? CardTool.getCardsBySign(value) : type === Wanted.CAMP ? CardTool.getCardsByCamp2(value) : [];
  const least = sisCardMinStar();
  return ofKind.filter((each) => each !== card && each.Star <= card.Star && each.Star >= least);
}

/** Nothing keeps the hero from serving. */
export const canBecomeSisCard = (card: Card): boolean => card.disOper() === 0;

/** Somebody is free to take a place. Who serves another hero is served by nobody. */
export const hasCandidate = (card: Card, place: number): boolean =>
  !SysRef.cardFukushoGrid.isSISCard(card.OnlyID) && fittingHeroes(card, place).some(canBecomeSisCard);

/** The seated one first, then those who are free, the most grown first. */
export function sortCandidates(cards: readonly Card[], seated: number): Card[] {
  const free = new Set(cards.filter(canBecomeSisCard));
  const orderOf = (card: Card): number => (card.OnlyID === seated ? 0 : free.has(card) ? 1 : 2);
  return cards.toSorted(
    (a, b) => orderOf(a) - orderOf(b) || b.Star - a.Star || b.Level - a.Level || b.CardID - a.CardID,
  );
}
