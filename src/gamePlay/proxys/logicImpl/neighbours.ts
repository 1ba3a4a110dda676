import { neighboursOf } from '../renderImpl/sysImple/neighboursOf';

/** Managers that the player's data speaks to, as soon as there are such. */
interface Neighbours {
  readonly badgeManager?: { getBadgeTpl(id: number, lev: number): { quality: number; type: number } | null };
  readonly cardBagManager?: { maxStar: number };
  readonly equipMarkManager?: { readEntryAndMark(item: object): void; delMarkInfo(id: number | string): void };
  readonly reChargeData?: { readonly Total: number };
}

export const neighbours = neighboursOf<Neighbours>();
