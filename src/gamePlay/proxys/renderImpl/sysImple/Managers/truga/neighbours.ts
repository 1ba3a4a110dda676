import type { Sprite } from '#engine';
import type { AttrPair, Card, ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** The overlord tower, whose heroes fight here. */
export const neighbours = neighboursOf<{
  readonly championSkill?: {
    readonly power: number;
    powerAt(card: Card, pos: number, bonuses: readonly AttrPair[]): number;
    showMe(cb?: (() => void) | null): void;
  };
  readonly overlordPagoda?: { readonly fighting: boolean };
  readonly overlordPagodaBag?: {
    readonly bag: ReadonlyMap<number, Card>;
    newCard(hero: { readonly baseid: number; readonly onlyid: number }): Card | null;
  };
  readonly overlordPagodaMan?: ManagerBase & {
    readonly leftTime: number;
    /** The sheet for pages that don't fill it. */
    readonly UI: { readonly imgSheet: Sprite };
  };
}>();
