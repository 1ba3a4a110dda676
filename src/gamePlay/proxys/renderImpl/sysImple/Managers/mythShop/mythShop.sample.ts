/*
 * Plays the server's side of the peddler for one player. It stocks the stand from the table rows
 * of this kind, counts free and paid refreshes, and answers the requests to show, buy and refresh.
 * All of its state lives in the closure, so the handlers share it. Purchases and successful
 * refreshes end in `tell`, which sends the whole stand anew.
 */
import type { Row } from '#sample';
import { asList, Coin, Counter, JADE, once, Sale, sample, takeOne, vipExtra } from '#sample';

/** Other peddlers have numbers of their own. */
const KIND = 2;
const FUNCTION = 6;
const MOST_FREE = 11; // 奇货摊免费刷新的最多次数
const PRICE = 12; // 奇货摊付费刷新的鸣玉
/** The VIP privilege of paid refreshes. */
const REFRESHES = 9;
const GOODS = 12;
/** Seconds until another free refresh comes. */
const PAUSE = 4 * 3600;
const TOO_DEAR = 1;
const NONE_LEFT = 2;

/** A peddler with a dozen things, one of each. */
export default sample((player) => {
  const counter = new Counter(player);
  const rows = player.table('mydb_shenmishangdian_tbl').filter((row) => row['类型|d'] === KIND);
  const most = player.setting(MOST_FREE);
  let goods: { readonly id: number; readonly row: Row<'mydb_shenmishangdian_tbl'> }[] = [];
  let last = 0;
  let free = most;
  let since = player.now;
  let paid = 0;
  let filter = 0;

  const roll = () => {
    // A fresh array for each roll, so a level gained since the last one widens the choice and
    // `rows` itself stays whole.
    const left = rows.filter((row) => row['开启等级|d'] <= player.level);
    goods = Array.from({ length: GOODS }, () => {
      const row = takeOne(left);
      // Ids go on counting over all rolls, so what `counter` knows of sold goods can't mark new
      // ones as bought.
      return { id: ++last, row };
    });
  };
  const earn = () => {
    // With 1 of 4 free and 9 hours gone, floor(9 / 4) earns 2 and `since` moves on by 8 hours,
    // which keeps the ninth for the next one.
    const earned = Math.min(most - free, Math.floor((player.now - since) / PAUSE));
    free += earned;
    since = free >= most ? player.now : since + earned * PAUSE;
  };
  const tell = () => {
    if (!goods.length) roll();
    earn();
    player.send('4.38', {
      nType: KIND,
      parm1: free,
      parm2: since + PAUSE - player.now,
      parm3: paid,
      goodstype: filter,
      goods: goods.map(({ id, row }) => ({ nIndex: row['索引ID|d'], i64Id: id, bBuy: counter.bought(id) > 0 })),
    });
  };
  const buy = (id: number, onlyGold = false): number => {
    const thing = goods.find((each) => each.id === id);
    if (!thing || (onlyGold && thing.row['货币类型|d'] !== Coin.GOLD)) return Sale.MISSING;
    const price = `${thing.row['货币类型|d']}_${thing.row['货币数量|d']}`;
    return counter.sell({ id, price, goods: thing.row['物品和数量|s'], limit: 1, period: 0 }, 1);
  };

  return {
    opensWith: FUNCTION,
    login: tell,
    newDay: () => {
      paid = 0;
      tell();
    },
    '4.38': ({ nType }) => {
      if (nType === KIND) tell();
    },
    '4.39': ({ GoldAll, goldgoods, goodstype, i64Id, nType }) => {
      if (nType !== KIND) return;
      if (GoldAll) filter = goodstype;
      const wanted = GoldAll ? once(goldgoods).map(Number) : [Number(i64Id)];
      const codes = wanted.map((id) => [id, buy(id, GoldAll)]);
      const got = codes.filter(([, code]) => code === Sale.DONE).map(([id]) => goods.find((each) => each.id === id)!);
      const items = asList(got.map(({ row }) => row['物品和数量|s']).join('|'));
      if (got.length) player.did('randShopBuy', got.length);
      // Buying all takes what the gold is enough for.
      player.result('4.39', got.length || !codes.length ? Sale.DONE : codes[0][1], { items });
      tell();
    },
    '4.40': () => {
      // Must come before the spending: while the stock is full it sets `since` to now, so the wait
      // starts with this refresh.
      earn();
      // The VIP limit is checked before jade is paid, so a refusal costs nothing.
      if (free > 0) free--;
      else if (paid >= vipExtra(player, REFRESHES)) return player.result('4.40', NONE_LEFT);
      else if (!player.pay(`${JADE}_${player.setting(PRICE)}`)) return player.result('4.40', TOO_DEAR);
      else paid++;
      roll();
      tell();
    },
  };
});
