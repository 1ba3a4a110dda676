import { isSoldOut, QueryTools, RDBinder, RDType, restOf, WealthType } from '#game';
import type { ShopGoods } from './ShopGoods';

/** What hunting brings by itself. */
const HUNTED: readonly number[] = [WealthType.GOLD, WealthType.HERO_EXP];

/** Calls to the general store while it takes what has gathered there: most of its goods cost jade. */
export class StoreCall {
  constructor(private readonly _goods: () => readonly ShopGoods[] | null) {}

  /** What the player could buy all of today. */
  get offers(): readonly ShopGoods[] {
    return (this._goods() ?? []).filter((ware) => {
      const { type, value } = ware.cost;
      if (!HUNTED.includes(type) || ware.lock || isSoldOut(ware)) return false;
      return QueryTools.getQuantityOfItems(type).have >= value * restOf(ware);
    });
  }

  check(): void {
    RDBinder.invite(
      this,
      RDType.STORE,
      this.offers.map(({ tpl }) => tpl.id),
    );
  }
}
