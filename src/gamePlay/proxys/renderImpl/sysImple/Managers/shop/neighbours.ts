import { neighboursOf } from '#game';

/** Features that the shops speak to, as soon as there are such. */
interface Neighbours {
  /** Pays with a film that the player watches. */
  readonly adManager?: {
    readonly hasShop: boolean;
    isADPrivilege(): boolean;
    watchFor(goods: number): void;
    oneKeyRecShop(goods: readonly number[]): void;
  };
  readonly fashionShopManager?: { openMe(): boolean };
  readonly fateBagTips?: { openMe(): boolean };
}

export const neighbours = neighboursOf<Neighbours>();
