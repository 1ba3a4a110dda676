import type { Int64 } from '#netData';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { neighboursOf } from '../../neighboursOf';
import type { GridItem } from '../grid/GridItem';

/** Points of an entry, as several messages name them. */
interface EntryPoints {
  readonly type?: number;
  readonly typevalue?: number;
  readonly value?: number;
  readonly attrvalue?: number;
}

/** Gear as its tip shows it. */
export interface Gear extends GridItem {
  readonly markInfo?: { readonly entry_attr?: readonly EntryPoints[] } | null;
  /** Points of each entry of the gear around it. */
  readonly echoDict?: Readonly<Record<number, number>> | null;
}

/** What so many pieces of a suit give. */
interface GearSuit {
  readonly name: string;
  readonly desc: string;
  readonly attrs: readonly AttrPair[];
}

/** What the tip of gear asks of other features, as soon as there are such. */
interface Neighbours {
  readonly cardGem?: { checkEquipCanWearGem(gear: Gear): boolean };
  readonly cardEquipManager?: {
    getOnlyidByEquipId(id: Int64): number;
    /** With its gem; for a hero also with its mark. */
    getEquipCP(gear: Gear, cardid?: number): number;
    getSuit(gear: Gear): readonly { readonly row: GearSuit; readonly isReached: boolean }[];
  };
  readonly equipAwakeMan?: { canAwake(id: number): boolean; open(gear: Gear): void };
  readonly equipMarkManager?: {
    readonly isOpen: boolean;
    canOpen(gear: Gear, tip: boolean): boolean;
    checkTipEquip(gear: Gear): boolean;
    openTip(gear: Gear, cardid: number): void;
  };
}

export const neighbours = neighboursOf<Neighbours>();
