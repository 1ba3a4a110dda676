import type { stDezhouData, stDezhouPrizeLog } from '#netData';
import { chancesIn, draw, event, fenOf, postOf, sample } from '#sample';

const TYPE = 17;
const BAGS = 1;
const SHOP = 94;
const POINTS = 98;
const Ret = { OPENED: 1, CLOSED: 2, SHORT: 4, TAKEN: 5, ALL_OPEN: 6, WRONG_BAG: 7, NOTHING: 8 } as const;
const BAG_FULL = 3;
const WELFARE = 37;
/** Of that currency, for each item that a bag takes. */
const LUCK = 10;
/** Finds that are remembered. */
const KEPT = 50;
/** Bags that others open in an hour. */
const HOURLY = 330;
/** Seconds between two counts of them. */
const PAUSE = 300;
/** Fen of a yuan. */
const FEN = 100;
/** Premium currency for a yuan. */
const RATE = 10;

/** Rows of bags: one of each can be opened, one after another. Whoever takes a find begins again with the first row. */
export default sample((player) => {
  let found: stDezhouData[] = [];
  let logs: stDezhouPrizeLog[] = [];
  /** Yuan since it began. */
  let paid = 0;
  let toldAt = 0;

  const bags = event(player, TYPE, BAGS, {
    waits: () => freePacks().some((id) => player.sells(id)),
    invites: () => canOpen(),
    over: () => {
      // The last find is the best one.
      const last = found.at(-1)?.item;
      const text = '福袋都收回檐下了。你解开的最后一只，随信送到。';
      if (last) postOf(player).send(player, { title: '垂檐福袋', text, items: `${last.itemid}_${last.itemcount}` });
      found = [];
      logs = [];
    },
  });
  event(player, TYPE, SHOP, { price: (item) => `${item['关键字3|d']}_${item['关键字1|d']}` });
  const board = event(player, TYPE, POINTS, {
    need: () => 1,
    count: (item) => Number(points() >= item['关键字2|d'] && paid >= item['关键字1|d'] / RATE),
    // Not with the bags: they end first, and rewards that wait are still to be counted.
    over: () => {
      paid = 0;
    },
  });

  const rows = () => player.table('mydb_dezhou_tbl').filter((row) => row['类型|d'] === bags.items[0]?.['关键字3|d']);
  const next = () => rows()[found.length];
  const costOf = (row: ReturnType<typeof rows>[number]) => row['翻牌消耗|s'].split('_').map(Number);
  const canOpen = (): boolean => {
    const [item = 0, count = 0] = next() ? costOf(next()) : [];
    return count > 0 && player.count(item) >= count;
  };
  const freePacks = (): number[] =>
    (bags.items[0]?.['文字2|s'] ?? '')
      .split('|')
      .map(Number)
      .filter((id) => player.row('mydb_recharge_tbl', id)?.['需要金额|d'] === 0);
  const all = () => player.shared(`bags of ${board.begintime}`, () => ({ opened: 0 }));
  const points = (): number => {
    const { begintime, endtime, id } = board;
    return id ? all().opened + Math.floor(((Math.min(player.now, endtime) - begintime) / 3600) * HOURLY) : 0;
  };
  const tell = (): void => {
    if (bags.id) player.send('28.61', { datas: found, logs, nYb: paid, nVal: points() });
  };

  const open = (nPos: number): number => {
    const row = next();
    if (!bags.id) return Ret.CLOSED;
    if (!row) return Ret.ALL_OPEN;
    if (!Number.isInteger(nPos) || nPos < 1 || nPos > row['福袋数量|d']) return Ret.WRONG_BAG;
    if (!player.pay(row['翻牌消耗|s'])) return Ret.SHORT;
    const { count: itemcount, item: itemid } = draw(chancesIn(row['奖池|s']), Math.random());
    found = [...found, { nIndex: nPos, item: { itemid, itemcount } }];
    player.gain(`${WELFARE}_${LUCK * costOf(row)[1]}`);
    all().opened += Number(row['全服福袋积分|s'].split('_')[1]);
    return Ret.OPENED;
  };
  const take = (row: number): number => {
    const item = found[row - 1]?.item;
    if (!item) return Ret.NOTHING;
    if (!player.hasRoom(item.itemid, Number(item.itemcount))) {
      player.result('28.12', BAG_FULL);
      return 0;
    }
    found = [];
    logs = [...logs, { dwtime: player.now, item }].slice(-KEPT);
    player.award(`${item.itemid}_${item.itemcount}`);
    return Ret.TAKEN;
  };
  const answer = (code: number): void => {
    tell();
    player.result('28.63', code);
  };

  return {
    opensWith: bags,
    login: tell,
    newDay: tell,
    passes: () => {
      if (!bags.id || player.now < toldAt + PAUSE) return;
      toldAt = player.now;
      player.send('28.46', { nYb: paid, nVal: points() });
    },
    lacks: () =>
      (board.isEnding ? board.items : [])
        .filter((item) => points() >= item['关键字2|d'])
        .map((item) => ({ fen: (item['关键字1|d'] / RATE - paid) * FEN, items: item['奖励物品（战）|s'] })),
    paid: (recharge, _, ordered) => {
      if (!bags.id || ordered < board.begintime) return;
      paid += fenOf(player, recharge) / FEN;
      player.send('28.46', { nYb: paid, nVal: points() });
    },
    '28.62': ({ nPos }) => answer(open(nPos)),
    '28.63': ({ nIndex }) => answer(take(nIndex)),
  };
});
