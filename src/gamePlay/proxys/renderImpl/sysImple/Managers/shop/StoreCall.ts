import { localStore } from '#engine';
import { isSoldOut, MyLogicData, QueryTools, RDBinder, RDType, restOf, WealthType } from '#game';
import type { ShopGoods } from './ShopGoods';

/** What hunting brings by itself. */
const HUNTED: readonly number[] = [WealthType.GOLD, WealthType.HERO_EXP];

/** Calls to the general store once a day, while it takes what has gathered there: most of its goods cost jade. */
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
    const isSeen = localStore.get(this._key) === this._today;
    RDBinder.invite(this, RDType.STORE, false, !isSeen && this.offers.length > 0);
  }

  /** The player looks at its shelves. */
  seen(): void {
    localStore.set(this._key, this._today);
    this.check();
  }

  private get _key(): string {
    return `${MyLogicData.roleOnlyId}store`;
  }

  private get _today(): string {
    return `${MyLogicData.data.openSrvDay}`;
  }
}
