import type { Chance } from '#sample';
import { draw, Retold, sample } from '#sample';

const [ONE, TEN, BATCH] = [0, 1, 2];
const [FRIENDSHIP, ADVANCE] = [1, 3];
/** The kind of limit that draws of the advanced pool count against. */
const LIMIT = 3;
const [NO_ITEMS, NO_JADE, NO_PLACE, CAPPED] = [2, 3, 4, 5];
const [TEN_PRICE, GIFT, GIFT_AMOUNT] = [79, 483, 484];
const [JADE, POINTS] = [2, 23];
const POINTS_A_DRAW = 10;
/** So many draws bring the points for one of the best. */
const ROUND = 100;
const HERO = 7;

/** Draws from the pools that the table of odds knows. */
export default sample((player) => {
  const chances = new Map<number, Chance[]>();
  for (const row of player.table('mydb_zhjiangliyulan_tbl')) {
    const chance = { item: row['道具ID|d'], count: row['道具数量|d'], weight: row['概率|d'] };
    chances.set(row['抽卡类型|d'], [...(chances.get(row['抽卡类型|d']) ?? []), chance]);
  }
  const rows = player.table('mydb_lotterycontrol_tbl').filter((row) => chances.has(row['召唤类型|d']));
  const pools = new Map(rows.map((row) => [row['召唤类型|d'], row]));
  type Pool = (typeof rows)[number];

  /** Of today, by pool. */
  const free = new Map<number, number>();
  const drawn = new Map<number, number>();
  let total = 0;
  const results = new Retold(player);
  const add = (counts: Map<number, number>, type: number, more: number) =>
    counts.set(type, (counts.get(type) ?? 0) + more);

  const tell = () =>
    player.send('3.64', {
      infos: [...pools.keys()].map((choukatype) => ({
        ...{ choukatype, freetimesused: free.get(choukatype) ?? 0 },
        nextresettime: player.beginOf(player.today + 1),
        totalins: choukatype === ADVANCE ? total % ROUND : 0,
      })),
      limittimes: [{ itemid: LIMIT, itemcount: drawn.get(ADVANCE) ?? 0 }],
      choukajifen: player.count(POINTS),
    });
  const refuse = (code: number) => player.send('2.6', { maincmd: 3, subcmd: 63, code });

  /** What is given in place of a common hero, if the player wants none. */
  const resolved = (item: number): string => {
    const thing = player.row('mydb_item_base_tbl_utf8', item);
    const isCommon = thing?.['type|d'] === HERO && thing['quality|d'] === 0;
    return (isCommon && player.row('mydb_cardobj_tbl', Number(thing['pic|s']))?.['拆分获得道具|s']) || '';
  };

  const costs = (pool: Pool) => {
    const [item = 0, each = 0] = pool['道具消耗|s'].split('_').map(Number);
    const [coin = 0, price = 0] = pool['资源消耗|s'].split('_').map(Number);
    return { item, each, coin, price };
  };

  /** Items pay first, then money, which brings a gift as well. 0 is success. */
  const pay = (pool: Pool, draws: number): number => {
    const { coin, each, item, price } = costs(pool);
    if (item && player.pay(`${item}_${each * draws}`)) return 0;
    if (!coin) return NO_ITEMS;
    const isCheaper = pool['召唤类型|d'] !== FRIENDSHIP && draws > 1;
    const cost = isCheaper ? (player.setting(TEN_PRICE) / 10) * draws : price * draws;
    if (!player.pay(`${coin}_${cost}`)) return coin === JADE ? NO_JADE : NO_ITEMS;
    if (item) player.gain(`${player.setting(GIFT)}_${player.setting(GIFT_AMOUNT) * draws}`);
    return 0;
  };

  /** Whoever answers a new player first is a hero, and nobody whom they know. */
  const chancesOf = (type: number, index: number): Chance[] => {
    const all = chances.get(type)!;
    if (index > 0 || player.done('summonTimes') > 0) return all;
    const signOf = (form: number) => player.row('mydb_cardobj_tbl', form)?.['英雄标识|d'];
    const known = new Set([...player.heroes.values()].map(({ cardid }) => signOf(cardid)));
    const heroes = all.filter(({ item }) => {
      const thing = player.row('mydb_item_base_tbl_utf8', item);
      return thing?.['type|d'] === HERO && !known.has(signOf(Number(thing['pic|s'])));
    });
    return heroes.length ? heroes : all;
  };

  /** As many as the player can pay, and as have room. */
  const batchOf = (pool: Pool, places: number): number => {
    const held = player.count(costs(pool).item);
    const bought = Math.floor(player.count(JADE) / (player.setting(TEN_PRICE) / 10));
    return Math.min(pool['最大批量次数|d'], places, held || bought);
  };

  return {
    login: () => {
      tell();
      results.tellAgain();
    },
    newDay: () => {
      free.clear();
      drawn.clear();
      tell();
    },
    '3.62': ({ autosacrifice, choukatype: type, counttype }) => {
      const pool = pools.get(type);
      // Events answer for their own.
      if (!pool || ![ONE, TEN, BATCH].includes(counttype)) return;
      const left = (pool['上限次数|d'] || Number.POSITIVE_INFINITY) - (drawn.get(type) ?? 0);
      const places = player.heroPlaces.size - player.heroes.size;
      const isBatch = counttype === BATCH;
      const draws = isBatch ? Math.min(left, batchOf(pool, places)) : counttype === TEN ? 10 : 1;
      if (draws > left || left <= 0) return refuse(CAPPED);
      if (draws > places || places <= 0) return refuse(NO_PLACE);
      if (draws <= 0) return refuse(NO_ITEMS);
      const isFree = counttype === ONE && (free.get(type) ?? 0) < pool['免费次数|d'];
      const code = isFree ? 0 : pay(pool, draws);
      if (code) return refuse(code);
      if (isFree) add(free, type, 1);
      add(drawn, type, draws);
      const prizes = Array.from({ length: draws }, (_, i) => draw(chancesOf(type, i), Math.random()));
      for (const { item, count } of prizes) player.gain((autosacrifice && resolved(item)) || `${item}_${count}`);
      if (type === ADVANCE) {
        total += draws;
        player.gain(`${POINTS}_${POINTS_A_DRAW * draws}`);
      }
      player.did('summonTimes', draws);
      const told = {
        ...{ maincmd: 3, subcmd: 63, code: 0, parm1: type, parm2: draws === 1 ? 1 : 0, parm3: isBatch ? 2 : 0 },
        ...{ erritems: prizes.map(({ item }) => item), deleteitems: prizes.map(({ count }) => count) },
      };
      tell();
      results.tell((parm5) => player.send('2.6', { ...told, parm5 }));
    },
  };
});
