import type { Army, Fighter } from './Army';
import type { GrownDay } from './grownDays';
import { grownOn } from './grownOn';

/** Whom they send, half of them rare. After a defeat others try it. */
const LINE_UPS = [
  [2008, 1007, 5009, 1001, 4008, 6010],
  [4001, 5022, 1003, 2003, 1012, 3008],
  [6003, 4001, 4006, 3005, 5006, 1012],
];
/** The art of the first relic. */
const BELL = 66420101;
/** The first three arts of the main character, and their skills. */
const ARTS = [
  [101, 66402101],
  [102, 66402102],
  [103, 66402103],
] as const;
/** The battle array, and how high it gets. */
const ARRAY = 1;
const TOP = 60;

/** What somebody who plays every day sends into battles by then. Their array may be older than their strength. */
export function grownArmies(day: number, arrayDay = day): Army[] {
  const grown = grownOn(day);
  const skill = grown.arts;
  return LINE_UPS.map((heroes) => ({
    name: '',
    power: 1,
    fighters: fightersOf(grown, heroes),
    array: { type: ARRAY, level: Math.min(TOP, arrayDay) },
    calls: grown.art ? [[BELL, 1, grown.art] as const] : [],
    caster: {
      look: 1,
      arts: skill ? ARTS.map(([id, art], i) => ({ id, slot: i + 1, skill: [art, skill] as const })) : [],
    },
  }));
}

/** They get their stars one after another. */
function fightersOf({ attrs, insqua, lev, star }: GrownDay, heroes: readonly number[]): Fighter[] {
  return heroes.map((hero, place) => ({
    hero: { cardid: 100 * hero + Math.floor(star + place / heroes.length), lev, insqua },
    place,
    bonus: { attrs },
  }));
}
