import type { Person } from '#sample';
import { isPlayer, shownHero } from '#sample';
import { LINE_UP } from './teamRules';

export const powerOf = (person: Person): number =>
  (isPlayer(person) && Number(person.teams[LINE_UP].fightscore)) || person.power;

/** Without a line-up of its own the main one fights. */
export function heroesOf(person: Person): Person['fighters'] {
  const infos = isPlayer(person) ? person.teams[LINE_UP].infos : [];
  if (!isPlayer(person) || !infos.length) return person.fighters;
  return infos.flatMap(({ cardonlyid, postype }) => {
    const hero = person.heroes.get(cardonlyid);
    return hero ? [{ ...hero, postype }] : [];
  });
}

/** A side of a battle, as lists tell it. */
export const sideOf = (person: Person) => ({
  onlyid: person.id,
  name: person.name,
  fightscore: powerOf(person),
  fightobjs: heroesOf(person).map(({ cardid, lev: cardlev, postype: fightpos }) => ({ cardid, cardlev, fightpos })),
});

/** In the order of a side's heroes. */
export const shownOf = (person: Person) =>
  isPlayer(person) ? heroesOf(person).map(({ cardonlyid }) => shownHero(person, cardonlyid)) : [];
