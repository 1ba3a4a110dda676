import type { ItemRecord, ResultLine } from '#game';
import { neighboursOf } from '#game';

/** An antique of the player's. */
export interface Antique extends ItemRecord {
  readonly chipInfo: { readonly onlyid: number | string | bigint; readonly level: number };
  readonly chipTpl: {
    readonly itemId: number;
    readonly costRwd: { readonly dwBaseId: number; readonly dwCount: number };
  } & NonNullable<ItemRecord['chipTpl']>;
}

interface Neighbours {
  readonly chipManager?: {
    /** The one that the exchange holds; 0 is none. */
    ChipConvertId: number;
    canConvertBag(): Antique[];
    linesOf(baseid: number, level: number): ResultLine[];
    /** Camp and job of the heroes that it is for; -1 is all. */
    ownersOf(baseid: number, level: number): { readonly camp: number; readonly job: number };
  };
  readonly chipTips?: { openInfo(baseid: number, level: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
