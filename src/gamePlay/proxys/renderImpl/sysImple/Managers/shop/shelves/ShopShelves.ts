import type { Player, Row } from '#sample';
import { Counter, Sale } from '#sample';
import { RandShopCmd } from '../RandShopCmd';
import type { ShelfSlot } from './ShelfGoods';
import { ShelfGoods } from './ShelfGoods';

const Refresh = { DAILY: 1, BY_ITEM: 2, BY_COIN: 4, WEEKLY: 8, MONTHLY: 16, FREE: 32 } as const;
/** Codes of "2.53". */
export const ShelfRefusal = { CLOSED: 1, CHANGED: 2, SOLD_OUT: 3, TOO_DEAR: 4, NO_REFILL: 5 } as const;
const refusals: Readonly<Record<number, number>> = {
  [Sale.DONE]: 0,
  [Sale.MISSING]: ShelfRefusal.CHANGED,
  [Sale.SOLD_OUT]: ShelfRefusal.SOLD_OUT,
  [Sale.TOO_DEAR]: ShelfRefusal.TOO_DEAR,
};

interface Shop {
  readonly row: Row<'mydb_suijishangdian_tbl'>;
  slots: readonly ShelfSlot[];
  filled: number;
  /** Free refills that are left, and when the last one came. */
  free: number;
  since: number;
  paid: number;
}

/** Months have thirty days here. */
const monthOf = (day: number): number => Math.floor(day / 30);
const idOf = (shop: Shop, slot: number): number => shop.row['商城类型|d'] * 100 + slot;

/** A player's shops that are filled by chance. */
export class ShopShelves {
  private readonly _goods = new ShelfGoods(this._player);
  private readonly _counter = new Counter(this._player);
  private readonly _shops = new Map<number, Shop>();
  private _month = monthOf(this._player.today);

  constructor(private readonly _player: Player) {}

  /** The shop for the player's level. */
  open(type: number): Shop | null {
    const player = this._player;
    const rows = player.table('mydb_suijishangdian_tbl').filter((row) => row['商城类型|d'] === type);
    const row = rows.filter((each) => each['等级|d'] <= player.level).at(-1);
    if (!row || row['开启等级|d'] > player.level || row['开服天数|d'] >= player.serverDay) return null;
    const known = this._shops.get(type);
    if (known?.row === row) return known;
    const fresh = { slots: [], filled: 0, free: row['免费刷新上限|d'], since: player.now, paid: 0 };
    const shop: Shop = { ...fresh, ...known, row };
    this._fill(shop);
    this._shops.set(type, shop);
    return shop;
  }

  tell(shop: Shop): void {
    this._player.send('2.51', { shoptype: shop.row['商城类型|d'], shopinfos: [this._infoOf(shop)] });
  }

  tellAll(): void {
    const types = new Set(this._player.table('mydb_suijishangdian_tbl').map((row) => row['商城类型|d']));
    const all = [...types].map((type) => this.open(type)).filter((shop) => shop !== null);
    this._player.send('2.51', { shoptype: RandShopCmd.ALL, shopinfos: all.map((shop) => this._infoOf(shop)) });
  }

  /** Tells of free refills that have come. */
  pass(): void {
    for (const shop of this._shops.values()) {
      const before = shop.free;
      this._earn(shop);
      if (shop.free > before) this.tell(shop);
    }
  }

  startDay(isNewWeek: boolean): void {
    const month = monthOf(this._player.today);
    const isNewMonth = month !== this._month;
    this._month = month;
    for (const shop of this._shops.values()) {
      const kind = shop.row['重置类型|d'];
      shop.paid = 0;
      if (kind & Refresh.DAILY || (kind & Refresh.WEEKLY && isNewWeek) || (kind & Refresh.MONTHLY && isNewMonth))
        this._fill(shop);
    }
    this.tellAll();
  }

  /** The code of a refusal, or 0. */
  refill(shop: Shop): number {
    const kind = shop.row['重置类型|d'];
    this._earn(shop);
    if (kind & Refresh.FREE && shop.free > 0) shop.free--;
    else if (!(kind & (Refresh.BY_ITEM | Refresh.BY_COIN)) || shop.paid >= shop.row['消耗刷新上限|d'])
      return ShelfRefusal.NO_REFILL;
    else if (!this._player.pay(shop.row['手动重置消耗|s'])) return ShelfRefusal.TOO_DEAR;
    else shop.paid++;
    this._fill(shop);
    return 0;
  }

  /** The code of a refusal, or 0. */
  sell(shop: Shop, place: number, times: number): number {
    const slot = shop.slots[place];
    const isOffered = slot && slot.vip <= this._player.done('vipLevel');
    const offer = { ...slot, id: idOf(shop, place), goods: `${slot?.item}_${slot?.count}`, period: 0 };
    return refusals[this._counter.sell(isOffered ? offer : undefined, times)];
  }

  slotsOf(shop: Shop) {
    return shop.slots.map(({ count, item, pack }, slot) => ({
      itemid: item,
      itemcount: count,
      itempack: pack,
      buyedcount: this._counter.bought(idOf(shop, slot)),
    }));
  }

  private _fill(shop: Shop): void {
    shop.slots = this._goods.draw(shop.row);
    shop.filled = this._player.now;
    this._counter.forget(shop.slots.map((_, slot) => idOf(shop, slot)));
  }

  private _earn(shop: Shop): void {
    const { now } = this._player;
    const most = shop.row['免费刷新上限|d'];
    const pause = shop.row['获得免费刷新次数|d'];
    const earned = pause ? Math.min(most - shop.free, Math.floor((now - shop.since) / pause)) : 0;
    shop.free += earned;
    shop.since = shop.free >= most ? now : shop.since + earned * pause;
  }

  private _infoOf(shop: Shop) {
    this._earn(shop);
    return {
      shoptype: shop.row['商城类型|d'],
      refreshtime: shop.filled,
      lastrefreshfreecounttime: shop.since,
      freerefreshcount: shop.free,
      costrefreshcount: shop.paid,
      items: this.slotsOf(shop),
    };
  }
}
