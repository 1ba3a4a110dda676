import { sample } from '#sample';

const [DONE, LOW_VIP, UNKNOWN, NOT_FREE, LOCKED, TOO_DEAR, SOLD_OUT] = [0, 2, 3, 6, 8, 9, 10];

/** Hands out packs: those paid for with money, with a currency, and the free ones, each as often as its row says. */
export default sample((player) => {
  const bought = new Map<number, number>();
  const packOf = (id: number) => player.row('mydb_rmblibao_tbl', id);
  const priceOf = (id: number) => player.row('mydb_recharge_tbl', id)?.['需要金额|d'];
  const times = (id: number) => bought.get(id) ?? 0;
  const recordOf = (id: number) => ({ rechargeindex: id, boughttimes: times(id), actversion: 1 });
  const tell = () => player.send('28.14', { infos: [...bought.keys()].map(recordOf) });
  const refusalOf = (id: number): number => {
    const pack = packOf(id);
    if (!pack) return UNKNOWN;
    if (times(id) >= pack['可购买次数|d']) return SOLD_OUT;
    if (player.done('vipLevel') < pack['VIP限制|d']) return LOW_VIP;
    return pack['前置礼包id|d'] && !times(pack['前置礼包id|d']) ? LOCKED : DONE;
  };
  /** "2_1": what was chosen of each pool, from 1. Without a choice it is the first thing. */
  const chosenOf = (id: number, exts: string): string[] => {
    const pack = packOf(id)!;
    const pools = [pack['选择道具奖池1|s'], pack['选择道具奖池2|s'], pack['选择道具奖池3|s']].filter(Boolean);
    const choices = exts.split('_').map(Number);
    return pools.map((pool, i) => pool.split('|')[choices[i] - 1] ?? pool.split('|')[0]);
  };
  const give = (id: number, exts = ''): void => {
    bought.set(id, times(id) + 1);
    player.send('28.15', { packinfo: recordOf(id) });
    const infos = player.gain([packOf(id)!['奖励道具|s'], ...chosenOf(id, exts)].filter(Boolean).join('|'));
    if (infos.length) player.send('28.43', { infos });
  };
  /** For a currency, or for nothing. */
  const take = (id: number): number => {
    const cost = packOf(id)?.['消耗资源购买|s'] ?? '';
    const code = refusalOf(id);
    if (code !== DONE) return code;
    if (!cost && priceOf(id)) return NOT_FREE;
    if (cost && !player.pay(cost)) return TOO_DEAR;
    give(id);
    return DONE;
  };
  return {
    login: tell,
    newDay: () => {
      for (const id of bought.keys()) if (packOf(id)?.['每日重置|d']) bought.delete(id);
      tell();
    },
    sells: (id) => !packOf(id) || refusalOf(id) === DONE,
    paid: (id, exts) => {
      if (packOf(id)) give(id, exts);
    },
    '28.16': ({ recharindex: id }) => {
      // Whatever else is free belongs to a feature of its own.
      if (!packOf(id) && priceOf(id) === 0) {
        const isSold = player.sells(id);
        if (isSold) player.paid(id);
        return player.result('28.16', isSold ? DONE : SOLD_OUT);
      }
      player.result('28.16', take(id));
    },
    '4.54': ({ index }) => player.result('4.54', take(index)),
  };
});
