import type { Int64 } from '#netData';
import { single } from '#src/kelto/framework/single';
import { CardCamp } from '../type/CardCamp';
import type { Card } from './Card';
import { isSameByCamp } from './campMatching';
import { Heroes } from './Heroes';
import { neighbours } from './neighbours';

type Ids = readonly Int64[];
const ANY = -1;

export const getCard = (onlyId: number): Card | null => single(Heroes).get(onlyId) ?? null;

/** Whether it stands in any line-up, or in that of a type. */
export function isInTeam(onlyId: number, type?: number): boolean {
  const { cardFormatManager } = neighbours;
  if (type === undefined) return cardFormatManager?.isInTeam(onlyId) ?? false;
  return cardFormatManager?.getFmtsByID(onlyId).includes(type) ?? false;
}

/** Of one star of one hero, which is its own, apart from one of them. `noFight`: that stand in no line-up; `judgeDisoper`: nor do anything else. */
export function getCardsById(id: number, onlyId = 0, noFight = false, judgeDisoper = false): Card[] {
  const isFree = (card: Card): boolean => (judgeDisoper ? card.disOper() === 0 : !isInTeam(card.OnlyID));
  const copies = single(Heroes).ofForm(id);
  return copies.filter((card) => card.OnlyID !== onlyId && card.hasOwnStar && (!noFight || isFree(card)));
}

export const getCardsBySign = (sign: number): Card[] => single(Heroes).all.filter(({ Sign }) => Sign === sign);

/** Of a camp or a group of camps, and of a star; -1 is any. With `needChao` those of chaos serve every camp. */
export function getCardsByCamp(camp: number, star = ANY, onlyId = 0, { needChao = false } = {}): Card[] {
  return single(Heroes).all.filter(
    ({ Camp, OnlyID, Star, hasOwnStar }) =>
      OnlyID !== onlyId &&
      (star === ANY || hasOwnStar) &&
      isSameByCamp(needChao && Camp === CardCamp.CHAOS ? camp : Camp, camp, Star, star),
  );
}

export const getCardsByCamp2 = (camp: number): readonly Card[] => single(Heroes).ofCamp(camp);

/** How many copies may be used up. */
export const getNumByCard = (id: number, without: Ids = []): number =>
  getCardsById(id, 0, true, true).filter(isOutside(without)).length;

/** How many there are of a star and a camp; -1 is any. `noFight`: only those that may be used up. */
export function getNumByCamp(star: number, camp = ANY, noFight = false, without: Ids = []): number {
  const fits = (card: Card): boolean =>
    (star === ANY || (card.Star === star && card.hasOwnStar)) && (!noFight || card.disOper() === 0);
  return single(Heroes).ofCamp(camp).filter(isOutside(without)).filter(fits).length;
}

const isOutside =
  (ids: Ids) =>
  ({ OnlyID }: Card): boolean =>
    !ids.some((id) => Number(id) === OnlyID);
