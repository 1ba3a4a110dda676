/*
 * Turns the server's hero list into cards for the march and pairs them with the share of life they
 * have left. The wounds travel on `card.ext`, set for own and foreign heroes alike, and the life
 * is read from there, so a card without them counts as unhurt.
 */
import type { Lent, LivingHero } from '#game';
import { Card, CardTool } from '#game';
import type { stSyncHeroList } from '#netData';
import { LEAST_LEVEL } from './marchRules';

/** Somebody on the way, with what the server knows of their wounds. */
const lifeOf = ({ ext }: Card): number => (ext?.hpMax ? (ext.hpnow ?? 0) / ext.hpMax : 1);

/** Who can go along: own heroes, those who fought and are elsewhere now, and others' heroes. The fallen stay in the list. */
export function marchHeroes({ hireHrros, myHeros }: stSyncHeroList): Card[] {
  const local = ({ hero, hireOnlyId, hireScoreVal, hpMax, hpnow }: stSyncHeroList['myHeros'][number]): Lent => ({
    hireOnlyId,
    hireScoreVal: Number(hireScoreVal),
    hpMax: Number(hpMax),
    hpnow: Number(hpnow),
    hero: {
      cardid: hero?.cardid ?? 0,
      lev: hero?.cardlev,
      insqua: hero?.cardqualev,
      task: hero?.startask,
      cardonlyid: CardTool.getHireOnlyID(hero?.cardonlyid ?? 0, hireOnlyId),
    },
  });
  // Keyed by the id under which own cards are looked up below; of two entries with one id the last
  // stays.
  const used = new Map(myHeros.map(local).map((entry) => [entry.hero.cardonlyid ?? 0, entry]));
  const own = CardTool.getCards()
    .filter(({ Level }) => Level >= LEAST_LEVEL)
    .map(({ Data, OnlyID }) => {
      const card = new Card(Data);
      const entry = used.get(OnlyID);
      // What is left in the map belongs to no own card of sufficient level, and is shown among the
      // others.
      used.delete(OnlyID);
      // No entry means no wounds: 1 of 1 makes a life of 1.
      card.ext = entry ?? { hero: Data, hpnow: 1, hpMax: 1, hireOnlyId: 0 };
      return card;
    });
  const others = [...used.values(), ...hireHrros.map(local)].map((entry) => {
    const card = new Card(entry.hero);
    const { CardID, job, Level, OnlyID, Star, Task } = card;
    card.ext = entry;
    card.playerOnlyID = entry.hireOnlyId;
    card.Data.disInfo = Card.getDisFmtInfo(CardID, Level, Star, job, OnlyID, Task);
    card.Data.disInfo.hireScoreVal = entry.hireScoreVal;
    return card;
  });
  return [...own, ...others];
}

export const livingHeroes = (cards: readonly Card[]): LivingHero[] =>
  cards.map((card) => ({ card, life: lifeOf(card) }));
