import { Card, CardTool } from '#game';
import type { PracHero } from './CardPracTpl';

/** Id of the first lent hero who stands in the line-up from the beginning. */
export const FIRST_PRESET = -1;
/** Id of the last one: those to choose from follow. */
export const LAST_PRESET = -6;
const FIRST_OF_POOL = -7;

/** A hero that a stage lends, with nothing but its treasure. */
export function getPracCard([cardid, insqua, lev, , , yibaolv = 0]: PracHero, cardonlyid: number): Card {
  const disInfo = { cardid, cardonlyid, cardlev: lev, cardqualev: insqua, yibaolv };
  return new Card({ ...CardTool.newInsData(cardid), cardonlyid, insqua, lev, yibaolv, disInfo });
}

/** A hero who stands there from the beginning is the same one in the pool. */
export function practiceHeroes(pool: readonly PracHero[], preset: readonly PracHero[] = []): Card[] {
  return pool.map((hero, i) => {
    const place = preset.findIndex(([cardid]) => cardid === hero[0]);
    return getPracCard(hero, place >= 0 ? FIRST_PRESET - place : FIRST_OF_POOL - i);
  });
}
