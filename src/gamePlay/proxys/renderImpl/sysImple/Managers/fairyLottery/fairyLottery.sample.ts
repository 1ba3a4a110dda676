import type { Int64 } from '#netData';
import type { Item, LotteryPayment } from '#sample';
import { chancesIn, event, investedIn, Lottery, sample } from '#sample';

const LIMIT = 2;
const LOTTERY = 72;
const FREE = 496; // 仙器探云每日免费次数
const PRICE = 497; // 仙器探云一次的鸣玉
const ROPE = 498; // 仙器探云用的道具
const CAP = 501; // 仙器探云每日可用鸣玉的次数
const Ret = { CLOSED: 1, SHORT: 2, CAPPED: 3, FULL: 4 } as const;
const Exchange = { CLOSED: 1, SHORT: 2, GONE: 4, UNFIT: 5 } as const;
/** By the number of the request: how it is paid, and how many are drawn. */
const payments: readonly (readonly [LotteryPayment, 1 | 10])[] = [
  ['free', 1],
  ['jade', 1],
  ['jade', 10],
  ['item', 1],
  ['item', 10],
];

/** A rope into the clouds. What it brings strengthens fairy artifacts, or is one. */
export default sample((player) => {
  const prizes = player
    .table('mydb_xianqichoujiang_tbl')
    .flatMap((row) => chancesIn(`${row['奖励物品|s']}_${row['权重|d']}`));
  const lottery = new Lottery(player, {
    item: player.setting(ROPE),
    free: player.setting(FREE),
    chances: () => prizes,
    jade: { price: player.setting(PRICE), most: player.setting(CAP), asks: true },
  });
  const clouds = event(player, LIMIT, LOTTERY, {
    rounds: true,
    isBegun: () => lottery.count > 0 || lottery.hasItems,
    count: () => lottery.count,
    waits: () => lottery.hasFree,
    invites: () => lottery.hasItems,
    over: () => lottery.over(),
  });

  const tell = (): void =>
    player.send('2.93', { freetime: lottery.free, ybtime: lottery.jade, totaltime: lottery.count });
  const draw = (optype: number): void => {
    const [by, draws] = payments[optype] ?? [];
    if (!by || !draws || !clouds.isSeen) {
      player.send('2.95', { optype, thecode: Ret.CLOSED });
      return;
    }
    const { prizes: won, refused } = lottery.draw(draws, by);
    const codes = { short: Ret.SHORT, capped: Ret.CAPPED, full: Ret.FULL };
    if (!refused) {
      // The ranking of those who pull most counts them.
      player.did('fairyDraw', draws);
      tell();
    }
    player.send('2.95', {
      optype,
      thecode: refused ? codes[refused] : 0,
      items: won.map(({ count, item }) => ({ itemid: item, itemcount: count })),
    });
  };

  /** Of the bag, not on a hero. */
  const find = (id: Int64): Item | undefined => (player.wearerOf(id) ? undefined : player.item(id));
  const exchange = (itemonlyid: Int64, type: number): number => {
    const row = player.row('mydb_xianqiduihuan_tbl', type);
    const artifact = find(itemonlyid);
    if (!row || !clouds.isSeen) return Exchange.CLOSED;
    if (!artifact) return Exchange.GONE;
    const options = chancesIn(row['兑换可选道具前端|s']).map(({ item }) => item);
    if (!options.includes(artifact.dwBaseID)) return Exchange.UNFIT;
    if (!player.pay(row['固定所需兑换材料|s'])) return Exchange.SHORT;
    const back = investedIn(player, artifact);
    player.use(itemonlyid);
    player.award([row['目标兑换道具|s'], ...back].join('|'));
    return 0;
  };

  return {
    opensWith: clouds,
    login: tell,
    newDay: () => {
      lottery.newDay();
      tell();
    },
    '2.94': ({ optype }) => draw(optype),
    '2.147': ({ itemonlyid, type }) => player.send('2.147', { type, errcode: exchange(itemonlyid, type) }),
  };
});
