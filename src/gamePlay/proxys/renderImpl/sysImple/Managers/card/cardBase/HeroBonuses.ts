import type { AttrPair } from '../../../../../logicImpl/types/attr/AttrPair';

/** A hero as line-ups and other players show it. */
export interface ShownHero {
  readonly cardid: number;
  readonly cardonlyid: number;
  /** Its inscriptions, by cell. */
  readonly mingwen?: { readonly baseid: readonly number[] };
}
export interface SkillEntry {
  readonly dwBaseId: number;
  readonly dwLevel: number;
}

/** What features add to heroes: each registers once. */
export class HeroBonuses {
  readonly attrsByID: ((onlyId: number) => readonly AttrPair[])[] = [];
  readonly attrs: ((hero: ShownHero) => readonly AttrPair[])[] = [];
  readonly skills: ((hero: ShownHero) => readonly SkillEntry[])[] = [];
}
