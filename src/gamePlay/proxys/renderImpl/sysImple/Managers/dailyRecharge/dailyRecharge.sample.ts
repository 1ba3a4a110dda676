import { event, postOf, sample } from '#sample';
import { dayOf, lastOf } from './dayOf';

const ALL_GIFTS = 7;
const TAB = 1;
const GOODS = 1;
const Claim = { ER_SUCC: 0, ER_EXIST: 1, ER_DAY: 2, ER_RMB: 3, ER_GET: 4 } as const;

/** What is paid on a day, packs of one host, and gifts for purchases. */
export default sample((player) => {
  const gifts = player.table('mydb_meirileichong_tbl');
  const packs = player.table('mydb_zhuanshulibao_tbl');
  let rmb = 0;
  /** The day of its table that `rmb` was paid on. */
  let paidDay = 0;
  const claimed = new Set<number>();
  const bought = new Map<number, number>();

  const all = event(player, ALL_GIFTS, TAB, {
    need: (item) => (item['类型|d'] === GOODS ? Number.POSITIVE_INFINITY : item['关键字1|d']),
  });
  const goodsOf = (recharge: number) =>
    all.items.find((item) => item['类型|d'] === GOODS && item['关键字1|d'] === recharge);
  /** Whether one of its goods is for sale only there. */
  const isGoods = (recharge: number): boolean =>
    player.table('mydb_huodongzi_tbl').some((item) => item['类型|d'] === GOODS && item['关键字5|d'] === recharge);

  const packOf = (recharge: number) => packs.find((row) => row['充值档位|d'] === recharge);
  const packDays = packs.map((row) => row['天数|d']);
  const giftDays = gifts.map((row) => row['开服时间|d']);
  /** The last day that has packs. */
  const packDay = () => lastOf(dayOf(player.serverDay, packDays), packDays);

  const tellPaid = () =>
    player.send('28.147', { infos: [...claimed], day: player.serverDay, rmb, dailyrechargeyb: rmb / 10 });
  const tellPacks = () =>
    player.send('28.134', {
      isopen: true,
      zsgift: [...bought].map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  const claim = (index: number): number => {
    const row = gifts.find((each) => each['序号|d'] === index && !each['是否屏蔽|d']);
    if (!row) return Claim.ER_EXIST;
    if (row['开服时间|d'] !== dayOf(player.serverDay, giftDays)) return Claim.ER_DAY;
    if (rmb < row['目标累充金额|d']) return Claim.ER_RMB;
    if (claimed.has(index)) return Claim.ER_GET;
    claimed.add(index);
    player.award(row['奖励|s']);
    return Claim.ER_SUCC;
  };
  const mailRest = (): void => {
    const left = gifts.filter(
      (row) =>
        row['开服时间|d'] === paidDay &&
        !row['是否屏蔽|d'] &&
        rmb >= row['目标累充金额|d'] &&
        !claimed.has(row['序号|d']),
    );
    const items = left.map((row) => row['奖励|s']).join('|');
    if (items) postOf(player).send(player, { title: '每日累充', text: '充值那天的累充礼还没领，随信送到。', items });
  };
  const tell = () => {
    tellPaid();
    tellPacks();
  };
  return {
    login: tell,
    newDay: () => {
      mailRest();
      rmb = 0;
      claimed.clear();
      // Packs of other days come back with them.
      for (const pack of packs) if (pack['天数|d'] !== packDay()) bought.delete(pack['序号|d']);
      tell();
    },
    sells: (recharge) => {
      const pack = packOf(recharge);
      if (pack) return pack['天数|d'] === packDay() && (bought.get(pack['序号|d']) ?? 0) < pack['限购次数|d'];
      const goods = goodsOf(recharge);
      return goods ? all.countOf(goods) < goods['关键字2|d'] : !isGoods(recharge);
    },
    paid: (recharge) => {
      rmb += player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] ?? 0;
      paidDay = dayOf(player.serverDay, giftDays);
      tellPaid();
      const pack = packOf(recharge);
      const goods = goodsOf(recharge);
      if (pack) bought.set(pack['序号|d'], (bought.get(pack['序号|d']) ?? 0) + 1);
      if (pack) tellPacks();
      const items = pack?.['奖励|s'] ?? goods?.['奖励物品（战）|s'];
      if (items) player.award(items);
      // The goods and their tiers count the same purchases.
      if (goods) for (const item of all.items) if (item['关键字5|d'] === recharge) all.add(item, 1);
    },
    '28.146': ({ index }) => {
      const errcode = claim(index);
      tellPaid();
      player.send('28.146', { index, errcode });
    },
  };
});
