import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { Card } from './Card';
import type { ShownHero, Wearer } from './CardInfo';

export interface SkillEntry {
  readonly dwBaseId: number;
  readonly dwLevel: number;
}

/** What features add to heroes: each registers once. */
export class HeroBonuses {
  readonly attrsByID: ((onlyId: number) => readonly AttrPair[])[] = [];
  readonly attrs: ((hero: ShownHero) => readonly AttrPair[])[] = [];
  readonly skills: ((hero: Wearer) => readonly SkillEntry[])[] = [];
  readonly skillAttrs: ((card: Card) => readonly SkillEntry[])[] = [];
  /** What a hero has used up, and gives back when it goes. */
  readonly returns: ((card: Card) => readonly ItemEntry[])[] = [];
  /** Those of them that belong to who it is: it gives that back when it becomes another hero, too. */
  readonly ownReturns: ((card: Card) => readonly ItemEntry[])[] = [];
  readonly attrsByJob: ((job: number) => readonly AttrPair[])[] = [];
}
