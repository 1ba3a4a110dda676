import type { Offer, Row } from '#sample';
import { Counter, Events, fullBagsOf, isUnlocked, Sale, sample, shelfLocksOf } from '#sample';

/** Its goods are for those who watch a film. */
const ADS = 6;
const WATCHED = 'ad6';
const DAY = 1;
/** Goods of shops without shelves may wait for an event. */
const NO_SHELF = 0;

const offerOf = (row: Row<'mydb_ShopMall_tbl'>): Offer => ({
  id: row['索引|d'],
  price: row['兑换所需道具及数量|s'] || (row['物品价格|d'] ? `${row['货币类型|d']}_${row['物品价格|d']}` : ''),
  goods: `${row['物品|d']}_${row['单次购买获得物品数量|d']}`,
  limit: row['限购次数|d'],
  period: row['限购跨天是否重置|d'] ? DAY : row['重置类型|d'],
  most: row['单次购买最大数量|d'],
});

/** Sells from the fixed shelves. */
export default sample((player) => {
  const counter = new Counter(player);
  const fullBags = fullBagsOf(player, 'buy');
  const locks = shelfLocksOf(player);
  locks[NO_SHELF] = (id) => {
    const row = player.row('mydb_huodongzhu_tbl_utf8', id);
    return !!row && Events.of(player).get(row['活动类型|d'], row['nActivityType|d']).id !== id;
  };
  const tell = () =>
    player.send('4.20', { infos: counter.log.map(({ count, id }) => ({ index: id, nGottedNum: count })) });
  const isOnShelf = (row: Row<'mydb_ShopMall_tbl'>) =>
    row['开启等级|d'] <= player.level &&
    row['开服天数|d'] < player.serverDay &&
    row['vip特权商品|d'] <= player.done('vipLevel') &&
    row['天梯场次限定|d'] <= player.done('ladderFight') &&
    isUnlocked(player, row['功能id|d']) &&
    !(row['购买条件|d'] && locks[row['积分子标签|d']]?.(row['购买条件|d']));
  const sell = (shop: number, index: number, num: number) => {
    const row = player.row('mydb_ShopMall_tbl', index);
    const isSold = row && row['商店类型|d'] === shop && isOnShelf(row);
    const full = isSold ? fullBags[row['物品|d']]?.(row['单次购买获得物品数量|d'] * num) : 0;
    const code = full || counter.sell(isSold ? offerOf(row) : undefined, num);
    player.result('4.18', code, { parm1: index, parm2: counter.bought(index) });
  };
  const tellFights = () => player.send('120.1', { count: player.done('ladderFight') });
  return {
    login: () => {
      tell();
      tellFights();
    },
    did: (what, count) => {
      if (what === 'ladderFight') tellFights();
      if (what === WATCHED) sell(ADS, count, 1);
    },
    newDay: tell,
    '4.19': ({ index, num, shoptype }) => {
      // Nobody pays for a film but by watching it.
      sell(shoptype === ADS ? 0 : shoptype, index, num);
    },
    '4.17': ({ shoptype }) => {
      const rows = player
        .table('mydb_ShopMall_tbl')
        .filter((row) => row['商店类型|d'] === shoptype && row['是否可手动重置|d']);
      if (!rows.some((row) => counter.bought(row['索引|d']))) return player.result('4.17', Sale.MISSING);
      if (!player.pay(rows[0]['手动重置消耗|s'])) return player.result('4.17', Sale.TOO_DEAR);
      counter.forget(rows.map((row) => row['索引|d']));
      player.result('4.17', Sale.DONE);
      tell();
    },
  };
});
