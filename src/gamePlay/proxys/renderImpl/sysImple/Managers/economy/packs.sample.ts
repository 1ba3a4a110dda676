import { Events, sample, Welcome } from '#sample';

/** Results of a purchase. */
const Ret = {
  DONE: 0,
  CLOSED: 1,
  LOW_VIP: 2,
  UNKNOWN: 3,
  NOT_FREE: 6,
  LOCKED: 8,
  TOO_DEAR: 9,
  SOLD_OUT: 10,
} as const;

/** The shop of those who have come back. */
const RETURNED = 3;

/** Hands out packs: those paid for with money, with a currency, and the free ones, each as often as its row says. */
export default sample((player) => {
  /** How often, and when last. */
  const bought = new Map<number, { readonly count: number; readonly time: number }>();
  const packOf = (id: number) => player.row('mydb_rmblibao_tbl', id);
  const priceOf = (id: number) => player.row('mydb_recharge_tbl', id)?.['需要金额|d'];
  const returned = player
    .table('mydb_huiguihuodong_tbl')
    .filter((row) => row['类型|d'] === RETURNED)
    .flatMap((row) => row['文本1|s'].split('|').map(Number));
  /** When the event that sells a pack runs: null while none does. */
  const runOf = (id: number): { readonly begintime: number; readonly endtime: number } | null => {
    const welcome = Welcome.of(player);
    if (returned.includes(id)) return welcome.id ? welcome : null;
    const owners = (packOf(id)?.['活动主id|s'] ?? '').split('|').map(Number).filter(Boolean);
    if (!owners.length) return { begintime: 0, endtime: Number.POSITIVE_INFINITY };
    const running = owners
      .map((owner) => player.row('mydb_huodongzhu_tbl_utf8', owner)!)
      .map((row) => Events.of(player).get(row['活动类型|d'], row['nActivityType|d']))
      .find((event) => owners.includes(event.id) && event.isSeen);
    return running ?? null;
  };
  /** An event that comes again sells its packs anew. */
  const times = (id: number): number => {
    const { count = 0, time = 0 } = bought.get(id) ?? {};
    return time >= (runOf(id)?.begintime ?? 0) ? count : 0;
  };
  const recordOf = (id: number) => ({ rechargeindex: id, boughttimes: times(id), actversion: 1 });
  const tell = () => player.send('28.14', { infos: [...bought.keys()].filter(times).map(recordOf) });
  const refusalOf = (id: number): number => {
    const pack = packOf(id);
    if (!pack) return Ret.UNKNOWN;
    if (!runOf(id)) return Ret.CLOSED;
    if (times(id) >= pack['可购买次数|d']) return Ret.SOLD_OUT;
    if (player.done('vipLevel') < pack['VIP限制|d']) return Ret.LOW_VIP;
    return pack['前置礼包id|d'] && !times(pack['前置礼包id|d']) ? Ret.LOCKED : Ret.DONE;
  };
  /** "2_1": what was chosen of each pool, from 1. Without a choice it is the first thing. */
  const chosenOf = (id: number, exts: string): string[] => {
    const pack = packOf(id)!;
    const pools = [pack['选择道具奖池1|s'], pack['选择道具奖池2|s'], pack['选择道具奖池3|s']].filter(Boolean);
    const choices = exts.split('_').map(Number);
    return pools.map((pool, i) => pool.split('|')[choices[i] - 1] ?? pool.split('|')[0]);
  };
  const itemsOf = (id: number, exts: string): string =>
    [packOf(id)!['奖励道具|s'], ...chosenOf(id, exts)].filter(Boolean).join('|');
  const give = (id: number, exts = ''): void => {
    bought.set(id, { count: times(id) + 1, time: player.now });
    player.send('28.15', { packinfo: recordOf(id) });
    const infos = player.gain(itemsOf(id, exts));
    if (infos.length) player.send('28.43', { infos });
  };
  /** For a currency, or for nothing. */
  const take = (id: number): number => {
    const cost = packOf(id)?.['消耗资源购买|s'] ?? '';
    const code = refusalOf(id) || (player.sells(id) ? Ret.DONE : Ret.CLOSED);
    if (code !== Ret.DONE) return code;
    if (!cost && priceOf(id)) return Ret.NOT_FREE;
    if (cost && !player.pay(cost)) return Ret.TOO_DEAR;
    give(id);
    return Ret.DONE;
  };
  return {
    login: tell,
    newDay: () => {
      for (const id of bought.keys()) if (packOf(id)?.['每日重置|d']) bought.delete(id);
      tell();
    },
    sells: (id, exts) => {
      const pack = packOf(id);
      if (!pack) return true;
      if (refusalOf(id) !== Ret.DONE) return false;
      const midnight = pack['每日重置|d'] ? player.beginOf(player.today + 1) : Number.POSITIVE_INFINITY;
      const until = Math.min(midnight, runOf(id)!.endtime);
      return { until, items: itemsOf(id, exts), left: pack['可购买次数|d'] - times(id) };
    },
    paid: (id, exts) => {
      if (packOf(id)) give(id, exts);
    },
    '28.16': ({ recharindex: id }) => {
      // Whatever else is free belongs to a feature of its own.
      if (!packOf(id) && priceOf(id) === 0) {
        const isSold = player.sells(id);
        if (isSold) player.paid(id);
        return player.result('28.16', isSold ? Ret.DONE : Ret.SOLD_OUT);
      }
      player.result('28.16', take(id));
    },
    '4.54': ({ index }) => player.result('4.54', take(index)),
  };
});
