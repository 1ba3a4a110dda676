import type { FashionTpl, ItemTpl, ReChargeTpl } from '#game';
import type { FashionShopTpl } from './FashionShopTpl';

/** A skin for sale, with all that it is shown by. */
export interface FashionOffer {
  readonly tpl: FashionShopTpl;
  readonly ins: { readonly buys: number };
  /** The player has the skin already. */
  readonly isOwned: boolean;
  /** Its price now. */
  readonly rechargeTpl: ReChargeTpl;
  readonly itemTpl: ItemTpl;
  readonly fashionTpl: FashionTpl;
}
