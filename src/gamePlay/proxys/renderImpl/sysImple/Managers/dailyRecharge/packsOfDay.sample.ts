/*
 * Plays the server's side of two kinds of sale that are looked up by the same recharge id: packs
 * of a day, counted in `bought`, and goods of an event, counted by the event. `sells` decides
 * whether a recharge can be bought now, and `paid` books the purchase and awards its items.
 * Whatever changes `bought` is followed by `tell`, so that the client's counts keep up.
 */
import { event, sample } from '#sample';
import { dayOf, lastOf } from './dayOf';

const ALL_GIFTS = 7;
const TAB = 1;
const GOODS = 1;

/** Packs of one host, and goods whose purchases are rewarded. */
export default sample((player) => {
  const packs = player.table('mydb_zhuanshulibao_tbl');
  const bought = new Map<number, number>();

  const all = event(player, ALL_GIFTS, TAB, {
    // Goods get a need that no count reaches; the other items are due at their own number.
    need: (item) => (item['类型|d'] === GOODS ? Number.POSITIVE_INFINITY : item['关键字1|d']),
  });
  const goodsOf = (recharge: number) =>
    all.items.find((item) => item['类型|d'] === GOODS && item['关键字1|d'] === recharge);
  /** Whether one of its goods is for sale only there. */
  const isGoods = (recharge: number): boolean =>
    player.table('mydb_huodongzi_tbl').some((item) => item['类型|d'] === GOODS && item['关键字5|d'] === recharge);

  const packOf = (recharge: number) => packs.find((row) => row['充值档位|d'] === recharge);
  // With a last day of 7, server day 9 counts as day 2; if no pack has day 2, those of day 1 stay.
  const packDays = packs.map((row) => row['天数|d']);
  /** The last day that has packs. */
  const packDay = () => lastOf(dayOf(player.serverDay, packDays), packDays);

  const tell = () =>
    player.send('28.134', {
      isopen: true,
      zsgift: [...bought].map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  return {
    login: tell,
    newDay: () => {
      // Packs of other days come back with them.
      for (const pack of packs) if (pack['天数|d'] !== packDay()) bought.delete(pack['序号|d']);
      tell();
    },
    sells: (recharge) => {
      const pack = packOf(recharge);
      const goods = goodsOf(recharge);
      if (pack) {
        const left = pack['限购次数|d'] - (bought.get(pack['序号|d']) ?? 0);
        // With a limit of 3 and 3 bought, `left` is 0 and the pack is refused, even on its own
        // day.
        if (pack['天数|d'] !== packDay() || left <= 0) return false;
        return { until: player.beginOf(player.today + 1), items: pack['奖励|s'], left };
      }
      if (!goods) return !isGoods(recharge);
      const left = goods['关键字2|d'] - all.countOf(goods);
      return left > 0 && { until: all.endtime, items: goods['奖励物品（战）|s'], left };
    },
    paid: (recharge) => {
      const pack = packOf(recharge);
      const goods = goodsOf(recharge);
      if (pack) bought.set(pack['序号|d'], (bought.get(pack['序号|d']) ?? 0) + 1);
      if (pack) tell();
      // A pack goes before goods of the same recharge, in the award as in `sells`.
      const items = pack?.['奖励|s'] ?? goods?.['奖励物品（战）|s'];
      if (items) player.award(items);
      // The goods and their tiers count the same purchases.
      if (goods) for (const item of all.items) if (item['关键字5|d'] === recharge) all.add(item, 1);
    },
  };
});
