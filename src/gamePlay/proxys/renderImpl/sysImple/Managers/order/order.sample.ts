import type { Row } from '#sample';
import { draw, JADE, once, Surplus, sample } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { GOOD, Refresh } from './orderRules';

const ENERGY = 17;
const FREE_A_DAY = 267; // 跑商每日免费刷新次数
const PRICE = 268; // 跑商付费刷新一次的鸣玉
const TICKET = 269; // 跑商刷新用的道具
const COST_BASE = 342; // 跑商订单剩余多少分钟内只收一份加急价
const COST_SPACE = 343; // 跑商订单每多剩多少分钟，加急多收一份
const COST_YB = 344; // 跑商订单加急一份的鸣玉
const ORDERS = 6;
/** Refreshes that one automatic request may take. */
const MOST = 20;
const Refusal = { NO_FREE: 1, NO_JADE: 2, NO_TICKET: 3, NONE_WAITING: 4 } as const;
const Auto = { DONE: 0, NO_TICKET: 2, NO_JADE: 3, NONE_CAME: 4, NONE_WAITING: 5 } as const;
const Sending = { DONE: 0, GONE: 1, UNFIT: 2, NO_ENERGY: 3 } as const;

interface Order {
  readonly row: Row<'mydb_waimaidingdan_tbl'>;
  end: number;
  heroes: readonly number[];
}

/** Deals errands, and pays for those that are run. */
export default sample((player) => {
  const rows = new Map(player.table('mydb_waimaidingdan_tbl').map((row) => [row['订单id|d'], row]));
  let orders: Order[] = [];
  let used = 0;
  /** Those that a privilege has brought. */
  let more = 0;
  const isWaiting = ({ heroes }: Order) => !heroes.length;
  const tell = () =>
    player.send('9.14', {
      refreshtimes: used,
      infos: orders.map((order) => ({
        nID: order.row['订单id|d'],
        nSec: order.end,
        heros: [...order.heroes],
        nState: isWaiting(order) ? 0 : 1,
      })),
    });
  const pick = (kind: number): Row<'mydb_waimaidingdan_tbl'> => {
    const kinds = player.table('mydb_waimaipinzhizu_tbl').filter((row) => row['刷新类型|d'] === kind);
    const group = draw(
      kinds.map((row) => ({ item: row['分组|d'], count: 1, weight: row['权重|d'] })),
      Math.random(),
    );
    const known = new Set(orders.map(({ row }) => row['订单id|d']));
    const free = player
      .table('mydb_waimaidingdanzu_tbl')
      .filter((row) => row['分组|d'] === group.item && !known.has(row['订单id|d']));
    const chances = free.map((row) => ({ item: row['订单id|d'], count: 1, weight: row['权重|d'] }));
    return chances.length ? rows.get(draw(chances, Math.random()).item)! : pick(kind);
  };
  const add = (kind: number) => orders.push({ row: pick(kind), end: 0, heroes: [] });
  /** Errands under way stay, and whatever else `stays`. */
  const deal = (kind: number, stays = (_order: Order): boolean => false) => {
    orders = orders.filter((order) => !isWaiting(order) || stays(order));
    more = player.privilege(eTeQuanType.ETQT_TW_Q_O);
    while (orders.length < ORDERS + more) add(kind);
  };
  /** While all errands are under way there is nothing to deal. */
  const hasRoom = () =>
    orders.filter((order) => !isWaiting(order)).length < ORDERS + player.privilege(eTeQuanType.ETQT_TW_Q_O);
  const pay = (kind: number): number => {
    if (kind === Refresh.FREE && used >= player.setting(FREE_A_DAY)) return Refusal.NO_FREE;
    if (kind === Refresh.FREE) used++;
    if (kind === Refresh.BY_ITEM && !player.pay(`${player.setting(TICKET)}_1`)) return Refusal.NO_TICKET;
    return kind === Refresh.BY_YB && !player.pay(`${JADE}_${player.setting(PRICE)}`) ? Refusal.NO_JADE : 0;
  };
  /** Whatever is left pays first. */
  const auto = (quality: number, usesYB: boolean): number => {
    if (!hasRoom()) return Auto.NONE_WAITING;
    const price = player.setting(PRICE);
    let owed = 0;
    let code: number = Auto.NONE_CAME;
    for (let i = 0; i < MOST && code === Auto.NONE_CAME; i++) {
      const kind =
        used < player.setting(FREE_A_DAY)
          ? Refresh.FREE
          : player.count(player.setting(TICKET))
            ? Refresh.BY_ITEM
            : Refresh.BY_YB;
      const isForJade = kind === Refresh.BY_YB;
      if (isForJade && !usesYB) code = Auto.NO_TICKET;
      else if (isForJade ? player.count(JADE) < owed + price : pay(kind)) code = Auto.NO_JADE;
      else {
        if (isForJade) owed += price;
        deal(kind);
        player.did('orderRefresh');
        if (orders.some((order) => isWaiting(order) && order.row['品质|d'] >= quality)) code = Auto.DONE;
      }
    }
    // Players read one sum, not twenty prices.
    if (owed) player.pay(`${JADE}_${owed}`);
    return code;
  };
  const isFit = ({ row }: Order, ids: readonly number[]) => {
    // With the stars that links lend them.
    const heroes = ids.map((id) => {
      const hero = player.heroes.get(id);
      return hero && player.row('mydb_cardobj_tbl', player.lifted(hero).cardid);
    });
    const jobs = row['伙伴类型要求|s'].split('|').filter(Boolean).map(Number);
    const busy = new Set(orders.flatMap((order) => order.heroes));
    return (
      ids.length > 0 &&
      ids.length <= row['最大派遣数量|d'] &&
      !ids.some((id) => busy.has(id)) &&
      heroes.every((hero) => hero && hero['星级|d'] >= row['英雄星级要求|d']) &&
      jobs.every((job) => heroes.some((hero) => hero?.['职业|d'] === job))
    );
  };
  const surplus = new Surplus();
  const rewardOf = ({ row }: Order) => surplus.raise(row['奖励|s'], player.privilege(eTeQuanType.ETQT_TW_D_F));

  return {
    opensWith: 51, // 跑商订单
    login: () => {
      if (!orders.length) deal(Refresh.FREE);
      tell();
    },
    newDay: () => {
      used = 0;
      // What players are asked about before it goes doesn't go overnight.
      deal(Refresh.FREE, ({ row }) => row['品质|d'] >= GOOD);
      tell();
    },
    // Whoever buys the privilege has more at once.
    passes: () => {
      const missing = player.privilege(eTeQuanType.ETQT_TW_Q_O) - more;
      if (missing <= 0) return;
      more += missing;
      for (let i = 0; i < missing; i++) add(Refresh.FREE);
      tell();
    },
    '9.15': ({ rType }) => {
      if (!Object.values<number>(Refresh).includes(rType)) return;
      const code = hasRoom() ? pay(rType) : Refusal.NONE_WAITING;
      if (!code) {
        deal(rType);
        player.did('orderRefresh');
        tell();
      }
      player.result('9.15', code);
    },
    '9.16': ({ cardonlyids, nID }) => {
      const order = orders.find(({ row }) => row['订单id|d'] === nID);
      const heroes = once(cardonlyids);
      let code: number = order && isWaiting(order) ? Sending.DONE : Sending.GONE;
      if (!code && !isFit(order!, heroes)) code = Sending.UNFIT;
      if (!code && !player.pay(`${ENERGY}_${order!.row['所需精力值|d']}`)) code = Sending.NO_ENERGY;
      if (!code) {
        const time = order!.row['所需时间|d'] * (1 - player.privilege(eTeQuanType.ETQT_TW_Q_R) / 10_000);
        Object.assign(order!, { end: player.now + Math.ceil(time), heroes });
        tell();
      }
      player.result('9.16', code);
    },
    '9.17': ({ nIDs }) => {
      const done = orders.filter(
        (order) => nIDs.includes(order.row['订单id|d']) && !isWaiting(order) && order.end <= player.now,
      );
      if (!done.length) return player.result('9.17', Sending.GONE);
      orders = orders.filter((order) => !done.includes(order));
      const items = player.gain(done.map(rewardOf).join('|'));
      player.did('order', done.length);
      tell();
      player.result('9.17', Sending.DONE, { items });
    },
    '9.18': ({ nID }) => {
      const order = orders.find(({ end, row }) => row['订单id|d'] === nID && end > player.now);
      if (!order) return player.result('9.18', Sending.GONE);
      const [base, space, price] = [COST_BASE, COST_SPACE, COST_YB].map((id) => player.setting(id));
      const parts = 1 + Math.ceil(Math.max(0, (order.end - player.now) / 60 - base) / space);
      if (!player.pay(`${JADE}_${price * parts}`)) return player.result('9.18', Sending.NO_ENERGY);
      order.end = player.now;
      tell();
      player.result('9.18', Sending.DONE);
    },
    '9.47': ({ rare, useyb }) => {
      player.send('9.47', { rare, useyb, errcode: auto(rare, useyb) });
      tell();
    },
  };
});
