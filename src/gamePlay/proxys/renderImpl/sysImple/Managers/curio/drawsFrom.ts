/*
 * Plays the server's side of one hunt for a sample player. Each call of the returned function
 * makes separate state for its player, and the handlers share it: a draw is paid, rolled, granted
 * and counted, and a claim sets a bit. After a change `tell` sends the whole state, from which the
 * client works out prices, laps and claimable goals.
 */
import type { Sample } from '#sample';
import { boughtWith, draw, JADE, numbers, Retold } from '#sample';
import type { Hunt } from './digPrice';
import { DAILY_CAP } from './digPrice';

/**
 * Must equal the code by which the client recognizes a result.
 */
const FOUND = 9;
/** Tokens of those who have played so far. */
const GIFT = 30;

/** Draws by the odds of the hunt's table, from the level that opens it on. */
export const drawsFrom =
  ({ kind, price, token }: Hunt, opens: number): Sample =>
  (player) => {
    const chances = player
      .table('mydb_xunbao_tbl')
      .filter((row) => row['类型|d'] === kind)
      .map((row) => ({ item: row['组包id|d'], count: 1, weight: row['正常概率|d'] }));
    const goals = player.table('mydb_xunbaojifen_tbl').filter((row) => row['类型|d'] === kind);
    // The last row's count is the length of a lap, so the rows have to be in rising order.
    const lap = goals.at(-1)?.['次数|d'] ?? 0;
    const data = { nDailyFree: 0, nVal: 0, nPrizeReset: 0, nPrizeBit: 0, nDailyBought: 0 };
    const results = new Retold(player);

    const tell = (): void => player.send('3.180', { ...data, type: kind });
    const pay = (digs: number): boolean => {
      // The free draw covers a single dig; ten at once leave it unused.
      if (digs === 1 && !data.nDailyFree) {
        data.nDailyFree = 1;
        return true;
      }
      if (player.pay(`${token}_${digs}`)) return true;
      // Checked before jade is taken, so a draw beyond the cap costs nothing.
      const isCapped = data.nDailyBought + digs > player.setting(DAILY_CAP);
      if (isCapped || !player.pay(`${JADE}_${price * digs}`)) return false;
      data.nDailyBought += digs;
      // What jade buys is this; the digs come with it.
      player.gain(boughtWith(player, digs));
      return true;
    };

    return {
      begin: (level) => {
        if (level >= opens) player.gain(`${token}_${GIFT}`);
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
        // `pay` comes last because it already takes the price; a request that fails an earlier
        // check is not charged.
        if (type !== kind || player.level < opens || (times !== 1 && times !== 10) || !pay(times)) return;
        const found = Array.from({ length: times }, () => draw(chances, Math.random()));
        const items = found.map(({ count: itemcount, item: itemid }) => ({ itemid, itemcount }));
        player.gain(found.map(({ count, item }) => `${item}_${count}`).join('|'));
        data.nVal += times;
        player.did(`dig${kind}`, times);
        // The new count goes out before the result.
        tell();
        const told = { maincmd: 3, subcmd: 180, code: FOUND, parm1: kind, items };
        results.tell((parm5, isAgain) => player.send('2.6', { ...told, parm4: isAgain ? 1 : 0, parm5 }));
      },
      '3.182': ({ order, type }) => {
        const goal = goals.find((row) => row['序号|d'] === order);
        const isClaimed = (data.nPrizeBit >> order) & 1;
        // Draws of finished laps are taken off: with a lap of 50, 63 draws and one reset, 13
        // count.
        if (type !== kind || !goal || isClaimed || data.nVal - data.nPrizeReset * lap < goal['次数|d']) return;
        data.nPrizeBit |= 1 << order;
        const [[itemid, itemcount]] = numbers(goal['道具|s']);
        // With the last one the track begins again.
        if (goals.every((row) => (data.nPrizeBit >> row['序号|d']) & 1)) {
          data.nPrizeBit = 0;
          // `nVal` is kept, so draws beyond the lap count for the next one.
          data.nPrizeReset++;
        }
        player.award(`${itemid}_${itemcount}`);
        tell();
      },
    };
  };
