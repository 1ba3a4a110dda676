import { draw, numbers, Retold, sample } from '#sample';
import { DAILY_CAP, DIG_PRICE, DIG_TOKEN, TOMB } from './digPrice';

const JADE = 701002;
const FOUND = 9;
const OPENS = 27;

/** Digs in the tomb, by the odds of its table. */
export default sample((player) => {
  const chances = player
    .table('mydb_xunbao_tbl')
    .filter((row) => row['类型|d'] === TOMB)
    .map((row) => ({ item: row['组包id|d'], count: 1, weight: row['正常概率|d'] }));
  const goals = player.table('mydb_xunbaojifen_tbl').filter((row) => row['类型|d'] === TOMB);
  const lap = goals.at(-1)?.['次数|d'] ?? 0;
  const data = { nDailyFree: 0, nVal: 0, nPrizeReset: 0, nPrizeBit: 0, nDailyBought: 0 };
  const results = new Retold(player);

  const tell = (): void => player.send('3.180', { ...data });
  const pay = (digs: number): boolean => {
    if (digs === 1 && !data.nDailyFree) {
      data.nDailyFree = 1;
      return true;
    }
    if (player.pay(`${DIG_TOKEN}_${digs}`)) return true;
    const isCapped = data.nDailyBought + digs > player.setting(DAILY_CAP);
    if (isCapped || !player.pay(`${JADE}_${DIG_PRICE * digs}`)) return false;
    data.nDailyBought += digs;
    return true;
  };

  return {
    begin: (level) => {
      if (level >= OPENS) player.gain(`${DIG_TOKEN}_30`);
    },
    login: () => {
      tell();
      results.tellAgain();
    },
    newDay: () => {
      data.nDailyFree = data.nDailyBought = 0;
      tell();
    },
    '3.181': ({ times, type }) => {
      if (type !== TOMB || (times !== 1 && times !== 10) || !pay(times)) return;
      const found = Array.from({ length: times }, () => draw(chances, Math.random()));
      const items = found.map(({ count: itemcount, item: itemid }) => ({ itemid, itemcount }));
      player.gain(found.map(({ count, item }) => `${item}_${count}`).join('|'));
      data.nVal += times;
      tell();
      const told = { maincmd: 3, subcmd: 180, code: FOUND, parm1: TOMB, items };
      results.tell((parm5, isAgain) => player.send('2.6', { ...told, parm4: isAgain ? 1 : 0, parm5 }));
    },
    '3.182': ({ order, type }) => {
      const goal = goals.find((row) => row['序号|d'] === order);
      const isClaimed = (data.nPrizeBit >> order) & 1;
      if (type !== TOMB || !goal || isClaimed || data.nVal - data.nPrizeReset * lap < goal['次数|d']) return;
      data.nPrizeBit |= 1 << order;
      const [[itemid, itemcount]] = numbers(goal['道具|s']);
      // With the last one the track begins again.
      if (goals.every((row) => (data.nPrizeBit >> row['序号|d']) & 1)) {
        data.nPrizeBit = 0;
        data.nPrizeReset++;
      }
      player.send('28.43', { infos: player.gain(`${itemid}_${itemcount}`) });
      tell();
    },
  };
});
