import type { stItemInfo, stSingleCardInfo } from '#netData';
import { standOf } from '../cups/standOf';
import type { Person, Player } from '../Player';

type Shown = Pick<stSingleCardInfo, 'cardid' | 'cardonlyid' | 'insqua' | 'lev'>;

/** What others see of a hero besides its level. Robots have nothing. */
export function ownOf(person: Person | Player, cardonlyid: number) {
  const hero = 'heroes' in person ? person.heroes.get(cardonlyid) : undefined;
  if (!hero || !('heroes' in person)) return {};
  const siscards = (hero.sisterInfos ?? []).flatMap(({ itemcount, itemid: gridindex }) => {
    const deputy = person.heroes.get(Number(itemcount));
    const { cardid = 0 } = deputy ? person.lifted(deputy) : {};
    const starlev = person.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
    return cardid ? [{ gridindex, cardid, starlev, fightscore: person.powerOf(Number(itemcount)) }] : [];
  });
  const { iscrystalslothero } = person.lifted(hero);
  const { amulets = [], badges = [], breakskills = [], danyao = [], daoyun = null, fates = [], grimoires = [] } = hero;
  const { juexue = [], task: startask, xingling = 0, yibaolv = 0, yibaorank = 0, zhangulev = 0, zhangutype = 0 } = hero;
  return {
    equips: person.wornBy(cardonlyid) as stItemInfo[],
    amulets,
    badges,
    breakskills,
    danyao,
    daoyun,
    fates,
    grimoires,
    juexue,
    siscards,
    startask,
    xingling,
    yibaolv,
    yibaorank,
    zhangulev,
    zhangutype,
    iscrystalslothero: Number(iscrystalslothero ?? 0),
    ...person.displayOf(hero),
    fightscore: person.powerOf(cardonlyid),
  };
}

/** A hero of a line-up as records show it: nothing for robots and empty places. */
export function shownHero(person: Person | Player, cardonlyid = 0) {
  const hero = 'heroes' in person ? person.heroes.get(cardonlyid) : undefined;
  if (!hero || !('heroes' in person)) return {};
  const { cardid, insqua, lev } = person.lifted(hero);
  return { cardid, cardonlyid, cardlev: lev, cardqualev: insqua, ...ownOf(person, cardonlyid) };
}

/** Places of a line-up. */
const PLACES = 6;

/** Who stands at each place of somebody's line-up, as records show it; of the main one if it is empty. */
export function shownLineUp(person: Person, team: number) {
  const { fighters } = standOf(person, team);
  return Array.from({ length: PLACES }, (_, place) =>
    shownHero(person, fighters.find(({ postype }) => postype === place)?.cardonlyid),
  );
}

/** How much stronger a robot's first hero is than the next. */
const STEP = 0.04;

/** What one hero has of a robot's power. */
export function partOf({ fighters, power }: Pick<Person, 'fighters' | 'power'>, cardonlyid: number): number {
  const place = fighters.findIndex((fighter) => fighter.cardonlyid === cardonlyid);
  const middle = (fighters.length - 1) / 2;
  const own = fighters[place]?.power;
  return own ?? Math.round((power / Math.max(1, fighters.length)) * (1 + STEP * (place < 0 ? 0 : middle - place)));
}

/** Somebody's heroes as others see them, those of the main line-up if not given. */
export const shownHeroes = (person: Person | Player, heroes: readonly Shown[] = person.fighters) =>
  heroes.map(({ cardid, cardonlyid, insqua, lev }) => ({
    cardid,
    cardonlyid,
    cardlev: lev,
    cardqualev: insqua,
    fightscore: partOf(person, cardonlyid),
    ...shownHero(person, cardonlyid),
  }));
