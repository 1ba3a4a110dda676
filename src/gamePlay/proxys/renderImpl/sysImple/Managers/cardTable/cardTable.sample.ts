import type { Chance } from '#sample';
import { chancesOf, DrawGoals, EventPool, event, sample, tellDraws, tellsOfDraws } from '#sample';

/** Window, sub type and pools of each table, and the setting for how many draws a day can be paid in jade. */
const TABLES = [
  { type: 34, subType: 14, pools: [72], jade: 471 },
  { type: 2, subType: 120, pools: [100], jade: 742 },
  { type: 2, subType: 14, pools: [114, 115, 116], jade: 471 },
] as const;
const ADVANCE = 3;
/** Draws that card tables have together in a day: how "3.64" numbers their limit. */
const [LIMIT, MOST] = [1, 200];

/** Tables where a hero is wished for: they come more often, and at the latest after some draws. */
export default sample((player) => {
  const base = chancesOf(player, ADVANCE);
  let today = 0;

  /** Brings whom the player wishes for. */
  const bell = (number: number, isOpen: () => boolean, jadeLeft: () => number) => {
    const wishes = player.table('mydb_zixuanzhaomu_tbl').filter((row) => row['抽卡类型|d'] === number);
    let wish: (typeof wishes)[number] | undefined;
    const chances = (): Chance[] =>
      wish ? [...base, { item: wish['英雄道具id|d'], count: 1, weight: wish['概率加成|d'] }] : base;
    const sure = () => (wish ? { item: wish['英雄道具id|d'], after: wish['保底次数|d'] } : null);
    const pool = new EventPool(player, {
      ...{ jadeLeft, chances, sure },
      isOpen: () => isOpen() && !!wish,
      left: () => MOST - today,
    });
    const choose = (item: number): void => {
      const next = wishes.find((row) => row['英雄道具id|d'] === item);
      if (next && next !== wish && isOpen()) {
        wish = next;
        pool.since = 0;
      }
      const told = { selectid: wish?.['英雄道具id|d'] ?? 0, baodi: wish?.['保底次数|d'] ?? 0 };
      player.send('3.221', { choukatype: number, ...told });
    };
    const reset = (): void => {
      wish = undefined;
      pool.reset();
    };
    return { number, pool, choose, reset };
  };

  const tables = TABLES.map(({ jade, pools, subType, type }) => {
    const over = (): void => {
      goals.over();
      for (const { reset } of bells) reset();
    };
    const run = event(player, type, subType, { over, waits: () => bells.some(({ pool }) => !pool.free) });
    const goals = new DrawGoals(player, run);
    const paid = (): number => bells.reduce((sum, { pool }) => sum + pool.jade, 0);
    const bells = pools.map((number) =>
      bell(
        number,
        () => run.id > 0,
        () => player.setting(jade) - paid(),
      ),
    );
    return { goals, bells, paid };
  });
  const all = tables.flatMap(({ bells, goals }) => bells.map((each) => ({ ...each, goals })));
  const find = (type: number) => all.find(({ number }) => number === type);
  const [, limited, ring] = tables;

  tellsOfDraws(player, () => ({
    infos: all.map(({ goals, number, pool }) => ({
      ...{ choukatype: number, freetimesused: pool.free, nextresettime: player.beginOf(player.today + 1) },
      ...{ looptime: goals.count, dayrestime: pool.jade, oainstime: pool.since },
    })),
    loopprizes: all.map(({ goals, number }) => ({ type: number, ...goals.state })),
    limittimes: [{ itemid: LIMIT, itemcount: today }],
    ...{ choukatimesgold: limited.goals.count, choukatimesgoldyb: limited.paid() },
    ...{ oaupchoukatimes: ring.goals.count, oachoukaybtimes2: ring.paid() },
  }));

  return {
    login: () => {
      for (const { pool } of all) pool.login();
    },
    newDay: () => {
      today = 0;
      for (const { pool } of all) pool.newDay();
      tellDraws(player);
    },
    '3.221': ({ choukatype, selectid }) => find(choukatype)?.choose(selectid),
    '3.62': ({ autosacrifice, choukatype, counttype }) => {
      const table = find(choukatype);
      table?.pool.draw(choukatype, counttype, autosacrifice, (draws) => {
        today += draws;
        table.goals.count += draws;
        tellDraws(player);
      });
    },
    '3.81': ({ lev, type }) => {
      find(type)?.goals.claim(lev);
      tellDraws(player);
    },
  };
});
