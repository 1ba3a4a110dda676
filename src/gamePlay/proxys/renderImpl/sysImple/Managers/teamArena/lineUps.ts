import type { Person } from '#sample';
import { isPlayer, shownHero, standOf } from '#sample';
import { LINE_UP } from './teamRules';

export const powerOf = (person: Person): number => standOf(person, LINE_UP).power;

const heroesOf = (person: Person): Person['fighters'] => standOf(person, LINE_UP).fighters;

/** A side of a battle, as lists tell it. */
export const sideOf = (person: Person) => ({
  onlyid: person.id,
  name: person.name,
  fightscore: powerOf(person),
  zhenfatype: standOf(person, LINE_UP).array,
  fightobjs: heroesOf(person).map(({ cardid, lev: cardlev, postype: fightpos }) => ({ cardid, cardlev, fightpos })),
});

/** In the order of a side's heroes. */
export const shownOf = (person: Person) =>
  isPlayer(person) ? heroesOf(person).map(({ cardonlyid }) => shownHero(person, cardonlyid)) : [];
