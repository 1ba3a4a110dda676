import { event, multiplied, sample } from '#sample';

const TYPE = 2;
const TAB = 64;
const TICKET = 512; // 更多活动里兑换礼物用的道具
const Ret = { ER_SUCC: 0, ER_OPEN: 1, ER_ENOUGH: 2, ER_ITEM: 3, ER_EXIST: 4, ER_BAG: 5, ER_TIMES: 6 } as const;

/** Each draw brings a ticket. Goods are unlocked by draws and paid with tickets. */
export default sample((player) => {
  let draws = 0;
  const bought = new Map<number, number>();
  const run = event(player, TYPE, TAB, {
    over: () => {
      draws = 0;
      bought.clear();
    },
  });
  const tell = (): void =>
    player.send('28.98', {
      isopen: run.id > 0,
      times: draws,
      prize: Array.from(bought, ([nindex, ntimes]) => ({ nindex, ntimes })),
    });
  const exchange = (id: number, count: number): number => {
    const row = player.row('mydb_duoduoyishanshop_tbl', id);
    if (!run.id) return Ret.ER_OPEN;
    if (row?.['活动主条目|d'] !== run.id || !Number.isInteger(count) || count < 1) return Ret.ER_EXIST;
    if (draws < row['解锁目标|d']) return Ret.ER_ENOUGH;
    const total = (bought.get(id) ?? 0) + count;
    if (total > row['限购次数|d']) return Ret.ER_TIMES;
    const goods = multiplied(row['可兑换商品|s'], count);
    if (!player.hasRoomFor(goods)) return Ret.ER_BAG;
    if (!player.pay(multiplied(row['所需道具|s'], count))) return Ret.ER_ITEM;
    bought.set(id, total);
    player.award(goods);
    return Ret.ER_SUCC;
  };
  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    did: (what, count) => {
      if (what !== 'summonTimes' || !run.id) return;
      draws += count;
      player.gain(`${player.setting(TICKET)}_${count}`);
      tell();
    },
    '28.99': ({ nindex, ntimes }) => {
      player.send('28.99', { nindex, ntimes, error: exchange(nindex, ntimes) });
      tell();
    },
  };
});
