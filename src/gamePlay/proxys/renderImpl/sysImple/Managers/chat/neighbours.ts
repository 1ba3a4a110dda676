import type { Sprite } from '#engine';
import { neighboursOf } from '#game';
import type { Int64 } from '#netData';

/** Other features, as soon as they are there. */
interface Neighbours {
  readonly friendManager?: { openByTab(index: number): void };
  /** The player's guild; the name is empty without one. */
  readonly myClanData?: { readonly ClanName: string };
  /** What lies over battles. */
  readonly combatInfoManager?: { readonly view: Sprite | null };
  /** The player's head and purse in the city. */
  readonly topBannerManager?: { readonly uiLoader: { readonly view: { readonly visible: boolean } | null } | null };
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
