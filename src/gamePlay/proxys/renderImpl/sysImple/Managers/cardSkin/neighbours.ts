import { neighboursOf } from '#game';

/** Who sells skins, who hunts in them, and who looks like them. */
interface Neighbours {
  readonly shopManager?: { openByType(type: number): void };
  readonly fashionShopManager?: { openMe(): boolean };
  readonly autoHuntingManager?: { checkRefreshAutoHunting(): void };
  /** Resets the role's own look when it needs a skin that has ended. */
  readonly modelSetManager?: { checkTime(): void };
}

export const neighbours = neighboursOf<Neighbours>();
