/*
 * Plays the server's side of wishing for the sample player. A '3.62' request is checked against
 * the pool, the day's limit and the price, in that order; then the prizes are drawn, handed over
 * and told. The count lives in this closure, is shared by the camps and starts again at 0 on a new
 * day.
 */
import type { Chance } from '#sample';
import {
  DrawRefusal,
  draw,
  drawnFrom,
  payDraws,
  poolOf,
  Retold,
  refuseDraw,
  sample,
  tellDraws,
  tellsOfDraws,
} from '#sample';
import { DrawCount } from '../summon/DrawCount';
import { SummonType } from '../summon/SummonType';

/**
 * The same number as FUN_ID of WishMainManager.
 */
const FUNCTION = 43;
/** What wishes are counted against. */
const LIMIT = 4;

/** Wishes for heroes of a camp. All camps share the day's limit. */
export default sample((player) => {
  const rows = player.table('mydb_xzjiangliyulan_tbl');
  const results = new Retold(player);
  let today = 0;
  const chancesIn = (camp: number): Chance[] =>
    rows
      .filter((row) => row['类型|d'] === camp)
      .map((row) => ({ item: row['道具ID|d'], count: row['道具数量|d'], weight: row['概率|d'] }));
  tellsOfDraws(player, () => ({ limittimes: [{ itemid: LIMIT, itemcount: today }] }));
  return {
    opensWith: FUNCTION,
    login: () => {
      tellDraws(player);
      results.tellAgain();
    },
    newDay: () => {
      today = 0;
      tellDraws(player);
    },
    '3.62': ({ choukatype: type, counttype }) => {
      const pool = type >= SummonType.WISH_FIRE && type <= SummonType.WISH_YINYANG ? poolOf(player, type) : undefined;
      // Others answer for their own.
      if (!pool || (counttype !== DrawCount.ONE && counttype !== DrawCount.TEN)) return;
      const draws = counttype === DrawCount.TEN ? 10 : 1;
      // Checked before payment, so a refused wish costs nothing. With 45 made and a cap of 50, ten
      // more are refused as a whole and not cut down to five.
      if (today + draws > pool['上限次数|d']) return refuseDraw(player, DrawRefusal.CAPPED);
      const code = payDraws(player, pool, draws);
      if (code) return refuseDraw(player, code);
      today += draws;
      // Turns the pool's type into the camp number of the table, which works while the wish types
      // follow each other in camp order.
      const chances = chancesIn(type - SummonType.WISH_FIRE);
      const prizes = Array.from({ length: draws }, () => draw(chances, Math.random()));
      for (const { count, item } of prizes) player.gain(`${item}_${count}`);
      player.did('wish', draws);
      tellDraws(player);
      // The client hands parm5 to isNewResult before it shows the prizes.
      results.tell((parm5) => player.send('2.6', { ...drawnFrom(type, draws, prizes), parm5 }));
    },
  };
});
