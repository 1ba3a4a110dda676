import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';

/** Attack, defence, life and speed: panels list them apart from the others. */
export const BASE_ATTRS: readonly number[] = [2, 3, 1, 8];
/** What the full list of a hero always has. */
export const ATTR_SHOW: readonly number[] = [...BASE_ATTRS, 10, 11, 12, 13, 14, 15, 16, 17, 18, 23, 24];

/** Types from here on are those of a place in the line-up. */
const PLACE = 1000;

export const toFmtType = (type: number, fmtIndex: number): number => type + PLACE * (fmtIndex + 1);
export const toOrigType = (type: number): number => type % PLACE;

/** In place: the base attributes first. */
export const sortAttrsByRank = <T extends AttrPair>(list: T[]): T[] =>
  list.sort((a, b) => rankOf(a.type) - rankOf(b.type));

function rankOf(type: number): number {
  const place = BASE_ATTRS.indexOf(toOrigType(type));
  return place < 0 ? type : place - BASE_ATTRS.length;
}
