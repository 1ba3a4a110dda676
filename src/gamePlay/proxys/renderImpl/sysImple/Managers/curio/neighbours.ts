import type { ItemRecord } from '#game';
import { neighboursOf } from '#game';

/** A curio that somebody has looked at: it has a level, and heroes whom it is for. */
export interface KnownCurio extends ItemRecord {
  readonly chipInfo: { readonly level: number; readonly cardonlyid: number };
  readonly chipTpl: { readonly quality: number } & NonNullable<ItemRecord['chipTpl']>;
  readonly chipTpl2: { readonly camp: number } & NonNullable<ItemRecord['chipTpl2']>;
}

/** Features around the hunt, as soon as there are such. */
interface Neighbours {
  /** The entry of the city that leads here. */
  readonly chipManager?: {
    readonly bag: readonly KnownCurio[];
    getChipByFilter(shape: number, camp: number, job: number): KnownCurio[];
  };
}

export const neighbours = neighboursOf<Neighbours>();
