/*
 * Types what the code here calls on other managers, so that it gets by without importing their
 * classes. Those marked optional may be absent and are reached with `?.`, as PlayerInterMenu does
 * with friendManager; equipMarkManager is taken to be there.
 */
import type { Sprite } from '#engine';
import type { GridItem, ItemRecord } from '#game';
import { neighboursOf } from '#game';
import type { Int64, pbAmuletInfo, pbBadgeInfo, pbEquipMark } from '#netData';

interface Neighbours {
  readonly chatManager?: {
    openWith(partner: {
      readonly dwOnlyId: Int64;
      readonly szName: string;
      readonly headId: number;
      readonly headframeid: number;
      readonly dwLevel: number;
    }): void;
  };
  /** The field of duels between players. */
  readonly fightField?: object;
  readonly friendManager?: {
    addRelationReq(type: number, name: string, playerId: Int64): void;
    delRelationReq(type: number, name: string, playerId: Int64): void;
    /** '' when they can be asked to be friends. */
    whyNotAsk(playerId: Int64): string;
    /**
     * PlayerInterMenu asks this about a challenger before it keeps or announces a duel.
     */
    isBlocked(playerId: Int64): boolean;
    /** A friend. */
    isRelation(playerId: Int64): boolean;
  };
  // What explains the things that a hero wears.
  readonly equipMarkManager: {
    setEntryAndMark(equip: object, info: pbEquipMark | undefined, echoDict: Record<number, number>): void;
  };
  readonly badgeManager?: { readBadge(record: pbBadgeInfo): GridItem | null };
  readonly badgeTip?: {
    open(
      shown: { readonly itemObj: readonly GridItem[]; readonly index: number },
      attachObj: Sprite | null,
      oper: boolean,
    ): void;
  };
  readonly runeManager?: { read(rune: pbAmuletInfo): ItemRecord | null };
  /**
   * The method is optional as well as the manager, so a call needs `?.` at both places.
   */
  readonly breakCardSkill?: { getTplByFloor?(skill: number, floor: number): { readonly lev: number } | null };
}

export const neighbours = neighboursOf<Neighbours>();
