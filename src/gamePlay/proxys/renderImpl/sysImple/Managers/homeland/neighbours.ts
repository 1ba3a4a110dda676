import type { AnyCard, Card, PetTpl } from '#game';
import { neighboursOf } from '#game';

/** A pet as its owner sees it. */
export type PetView = PetTpl;

/** Pets work here, and the altar's page shows in the panel of buildings. */
interface Neighbours {
  readonly pet?: {
    readonly actPets: Readonly<Record<number, { readonly nstar: number }>>;
    readonly pets: readonly PetView[];
  };
  readonly conferGodManager?: {
    /** Its building. */
    readonly buildJiTan: number;
    isUnSet(card: AnyCard): boolean;
    openIndex(page: number): void;
    getCardIndexByOnlyIdACamp(onlyId: number, camp: number): number;
    reqOff(slot: number, camp: number, onlyId: number, card: Card): void;
  };
}

export const neighbours = neighboursOf<Neighbours>();

/** The number of the altar among the buildings. */
export const ALTAR = 6;
