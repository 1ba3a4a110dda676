import type { Pool } from '#sample';
import {
  Coin,
  chancesOf,
  DrawRefusal,
  drawnFrom,
  giveDrawn,
  payDraws,
  priceOf,
  Retold,
  refuseDraw,
  sample,
  tellDraws,
  tellsOfDraws,
} from '#sample';
import { BellLuck } from './BellLuck';
import { DrawCount } from './DrawCount';

const ADVANCE = 3;
/** The kind of limit that draws of the advanced pool count against. */
const LIMIT = 3;
const TEN_PRICE = 79; // 鸣钟十连的鸣玉
const POINTS = 23;
const POINTS_A_DRAW = 10;
/** So many draws bring the points for one of the best. */
const ROUND = 100;
/** The function for all at once. */
const BATCHES = 109;

/** Draws from the pools that the table of odds knows. */
export default sample((player) => {
  const types = new Set(player.table('mydb_zhjiangliyulan_tbl').map((row) => row['抽卡类型|d']));
  const chances = new Map([...types].map((type) => [type, chancesOf(player, type)]));
  const rows = player.table('mydb_lotterycontrol_tbl').filter((row) => chances.has(row['召唤类型|d']));
  const pools = new Map(rows.map((row) => [row['召唤类型|d'], row]));

  /** Of today, by pool. */
  const free = new Map<number, number>();
  const drawn = new Map<number, number>();
  /** Points that the client knows of. */
  let points = 0;
  const luck = new BellLuck(player);
  const results = new Retold(player);
  const add = (counts: Map<number, number>, type: number, more: number) =>
    counts.set(type, (counts.get(type) ?? 0) + more);

  tellsOfDraws(player, () => {
    points = player.count(POINTS);
    return {
      infos: [...pools.keys()].map((choukatype) => ({
        choukatype,
        freetimesused: free.get(choukatype) ?? 0,
        nextresettime: player.beginOf(player.today + 1),
        // Points from elsewhere count, too: both numbers stand on one screen.
        totalins: choukatype === ADVANCE ? Math.min(ROUND, Math.floor(points / POINTS_A_DRAW)) : 0,
      })),
      limittimes: [{ itemid: LIMIT, itemcount: drawn.get(ADVANCE) ?? 0 }],
      choukajifen: points,
    };
  });
  const tell = () => tellDraws(player);
  const refuse = (code: number) => refuseDraw(player, code);

  /** As many as the player can pay, and as have room. */
  const batchOf = (pool: Pool, places: number): number => {
    const held = player.count(priceOf(pool).item);
    const bought = Math.floor(player.count(Coin.JADE) / (player.setting(TEN_PRICE) / 10));
    return Math.min(pool['最大批量次数|d'], places, held || bought);
  };

  return {
    needs: {
      '3.62': ({ choukatype, counttype }) => (pools.has(choukatype) && counttype === DrawCount.BATCH ? BATCHES : null),
    },
    login: () => {
      tell();
      results.tellAgain();
    },
    // Orders bring some as well.
    passes: () => {
      if (player.count(POINTS) !== points) tell();
    },
    newDay: () => {
      free.clear();
      drawn.clear();
      tell();
    },
    '3.62': ({ autosacrifice, choukatype: type, counttype }) => {
      const pool = pools.get(type);
      // Events answer for their own.
      if (!pool || !Object.values<number>(DrawCount).includes(counttype)) return;
      const left = (pool['上限次数|d'] || Number.POSITIVE_INFINITY) - (drawn.get(type) ?? 0);
      const places = player.heroPlaces.size - player.heroes.size;
      const isBatch = counttype === DrawCount.BATCH;
      const draws = isBatch ? Math.min(left, batchOf(pool, places)) : counttype === DrawCount.TEN ? 10 : 1;
      if (draws > left || left <= 0) return refuse(DrawRefusal.CAPPED);
      if (draws > places || places <= 0) return refuse(DrawRefusal.NO_PLACE);
      if (draws <= 0) return refuse(DrawRefusal.NO_ITEMS);
      const isFree = counttype === DrawCount.ONE && (free.get(type) ?? 0) < pool['免费次数|d'];
      const code = isFree ? 0 : payDraws(player, pool, draws, counttype !== DrawCount.ONE);
      if (code) return refuse(code);
      if (isFree) add(free, type, 1);
      add(drawn, type, draws);
      const prizes = luck.draw(chances.get(type)!, draws);
      giveDrawn(player, prizes, autosacrifice);
      if (type === ADVANCE) player.gain(`${POINTS}_${POINTS_A_DRAW * draws}`);
      player.did('summonTimes', draws);
      const told = drawnFrom(type, draws, prizes, isBatch);
      tell();
      results.tell((parm5) => player.send('2.6', { ...told, parm5 }));
    },
  };
});
