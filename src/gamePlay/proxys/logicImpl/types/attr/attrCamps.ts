import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { toOrigType } from './attrOrder';
import { percent2Base } from './percentages';

// Each camp fights with an element of its own.
const FIRST_ELEMENT = 73;
const CAMPS = 6;
const ALL = -1;

/** The camp whose heroes alone can use the attribute; -1 is all. */
export function getAttrCamp(type: number): number {
  const camp = percent2Base(toOrigType(type)) - FIRST_ELEMENT;
  return camp >= 0 && camp < CAMPS ? camp : ALL;
}

export const checkCampAttr = (type: number, camp: number): boolean => [ALL, camp].includes(getAttrCamp(type));

/** What the hero can use. */
export const filterAttr = <T extends AttrPair>(list: readonly T[], { Camp }: { readonly Camp: number }): T[] =>
  list.filter(({ type }) => checkCampAttr(type, Camp));
