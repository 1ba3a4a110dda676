import type { Row } from '#sample';
import { Counter, draw, Sale, sample } from '#sample';
import { RandShopCmd } from './RandShopCmd';

const Refresh = { DAILY: 1, BY_ITEM: 2, BY_COIN: 4, WEEKLY: 8, MONTHLY: 16, FREE: 32 } as const;
const Refusal = { CLOSED: 1, CHANGED: 2, SOLD_OUT: 3, TOO_DEAR: 4, NO_REFILL: 5 } as const;
const refusals: Readonly<Record<number, number>> = {
  [Sale.MISSING]: Refusal.CHANGED,
  [Sale.SOLD_OUT]: Refusal.SOLD_OUT,
  [Sale.TOO_DEAR]: Refusal.TOO_DEAR,
};

interface Slot {
  readonly item: number;
  readonly count: number;
  readonly pack: number;
  readonly price: string;
  readonly limit: number;
  readonly most: number;
  readonly vip: number;
}

interface Shop {
  readonly row: Row<'mydb_suijishangdian_tbl'>;
  slots: readonly Slot[];
  filled: number;
  /** Free refills that are left, and when the last one came. */
  free: number;
  since: number;
  paid: number;
}

/** Months have thirty days here. */
const monthOf = (day: number): number => Math.floor(day / 30);
const numbersOf = (text: string): number[][] => text.split('|').map((part) => part.split('_').map(Number));

/** Fills shops by chance, and sells out of their slots. */
export default sample((player) => {
  const counter = new Counter(player);
  const shops = new Map<number, Shop>();
  let month = monthOf(player.today);
  const packs = new Map(player.table('mydb_shangdianpack_tbl').map((row) => [row['组包ID|d'], row]));

  /** Nothing lies in two slots as long as there is something else. */
  const slotOf = ([pack, limit = 0, , vip = 0, most = 0]: readonly number[], taken: readonly Slot[]): Slot => {
    const row = packs.get(pack)!;
    const all = numbersOf(row['物品|s']);
    const others = all.filter(([id]) => !taken.some(({ item: other }) => other === id));
    const goods = others.length ? others : all;
    const chances = goods.map(([item, count, weight]) => ({ item, count, weight }));
    const { count, item } = draw(chances, Math.random());
    const price = goods.find(([id]) => id === item)![3];
    return { item, count, pack, limit, most, vip, price: `${row['消耗道具ID|d'] || row['消耗资源ID|d']}_${price}` };
  };
  const idOf = (type: number, slot: number) => type * 100 + slot;
  const fill = (shop: Shop) => {
    const type = shop.row['商城类型|d'];
    const slots: Slot[] = [];
    for (const slot of numbersOf(shop.row['物品|s'])) slots.push(slotOf(slot, slots));
    shop.slots = slots;
    shop.filled = player.now;
    counter.forget(shop.slots.map((_, slot) => idOf(type, slot)));
  };

  /** The shop for the player's level. */
  const open = (type: number): Shop | null => {
    const rows = player.table('mydb_suijishangdian_tbl').filter((row) => row['商城类型|d'] === type);
    const row = rows.filter((each) => each['等级|d'] <= player.level).at(-1);
    if (!row || row['开启等级|d'] > player.level || row['开服天数|d'] >= player.serverDay) return null;
    const known = shops.get(type);
    if (known?.row === row) return known;
    const shop = { row, slots: [], filled: 0, free: row['免费刷新上限|d'], since: player.now, paid: 0, ...known };
    const next: Shop = { ...shop, row };
    fill(next);
    shops.set(type, next);
    return next;
  };
  const earn = (shop: Shop) => {
    const most = shop.row['免费刷新上限|d'];
    const pause = shop.row['获得免费刷新次数|d'];
    const earned = pause ? Math.min(most - shop.free, Math.floor((player.now - shop.since) / pause)) : 0;
    shop.free += earned;
    shop.since = shop.free >= most ? player.now : shop.since + earned * pause;
  };
  const infoOf = (shop: Shop) => {
    earn(shop);
    const shoptype = shop.row['商城类型|d'];
    return {
      shoptype,
      refreshtime: shop.filled,
      lastrefreshfreecounttime: shop.since,
      freerefreshcount: shop.free,
      costrefreshcount: shop.paid,
      items: shop.slots.map(({ count, item, pack }, slot) => ({
        itemid: item,
        itemcount: count,
        itempack: pack,
        buyedcount: counter.bought(idOf(shoptype, slot)),
      })),
    };
  };
  const tell = () => {
    const types = new Set(player.table('mydb_suijishangdian_tbl').map((row) => row['商城类型|d']));
    const all = [...types].map(open).filter((shop) => shop !== null);
    player.send('2.51', { shoptype: RandShopCmd.ALL, shopinfos: all.map(infoOf) });
  };

  const refill = (shop: Shop): number => {
    const kind = shop.row['重置类型|d'];
    earn(shop);
    if (kind & Refresh.FREE && shop.free > 0) shop.free--;
    else if (!(kind & (Refresh.BY_ITEM | Refresh.BY_COIN)) || shop.paid >= shop.row['消耗刷新上限|d'])
      return Refusal.NO_REFILL;
    else if (!player.pay(shop.row['手动重置消耗|s'])) return Refusal.TOO_DEAR;
    else shop.paid++;
    fill(shop);
    return 0;
  };

  return {
    login: tell,
    passes: () => {
      for (const shop of shops.values()) {
        const before = shop.free;
        earn(shop);
        if (shop.free > before) player.send('2.51', { shoptype: shop.row['商城类型|d'], shopinfos: [infoOf(shop)] });
      }
    },
    did: (what) => {
      if (what === 'roleLevel') tell();
    },
    newDay: (isNewWeek) => {
      const isNewMonth = monthOf(player.today) !== month;
      month = monthOf(player.today);
      for (const shop of shops.values()) {
        const kind = shop.row['重置类型|d'];
        shop.paid = 0;
        if (kind & Refresh.DAILY || (kind & Refresh.WEEKLY && isNewWeek) || (kind & Refresh.MONTHLY && isNewMonth))
          fill(shop);
      }
      tell();
    },
    '2.52': ({ buynum, itemindex, querytype, shoptype }) => {
      const shop = open(shoptype);
      const answer = (thecode: number, more = {}) => player.send('2.53', { thecode, querytype, shoptype, ...more });
      if (!shop || (querytype !== RandShopCmd.OPER_REFRESH && querytype !== RandShopCmd.OPER_BUY))
        return answer(Refusal.CLOSED);
      if (querytype === RandShopCmd.OPER_REFRESH) {
        const code = refill(shop);
        if (!code) player.send('2.51', { shoptype, shopinfos: [infoOf(shop)] });
        return answer(code);
      }
      const slot = shop.slots[itemindex];
      const goods = slot &&
        slot.vip <= player.done('vipLevel') && {
          ...slot,
          id: idOf(shoptype, itemindex),
          goods: `${slot.item}_${slot.count}`,
          period: 0,
        };
      const code = counter.sell(goods || undefined, buynum);
      if (code) return answer(refusals[code]);
      player.did('randShopBuy', buynum);
      answer(0, { itemupdate: infoOf(shop).items[itemindex] });
    },
  };
});
