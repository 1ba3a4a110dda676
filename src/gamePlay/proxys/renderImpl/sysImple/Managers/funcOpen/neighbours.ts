import { neighboursOf } from '../../neighboursOf';

/** Managers that the unlocks ask or tell, as soon as there are such. */
interface Neighbours {
  readonly cardBagManager?: { readonly maxStar?: number };
  readonly funEntranceManager?: { readonly HomeMode?: boolean };
  readonly guideManager?: {
    pushGuide(guideId: number, again: boolean, options: { readonly cb: (end: string) => void }): void;
    readonly running: boolean;
    readonly speaks: boolean;
    suits(guideId: number): boolean;
  };
  readonly othersManager?: { readonly competitionInfo?: { readonly isracecross: boolean } | null };
}

export const neighbours = neighboursOf<Neighbours>();

/** No battle is on the screen. */
export const isHome = (): boolean => neighbours.funEntranceManager?.HomeMode ?? true;
