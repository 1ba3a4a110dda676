import { chancesOf, DrawGoals, event, sample, tellDraws, tellsOfDraws, WishPool } from '#sample';

/** Window, sub type and pools of each table, and the setting for how many draws a day can be paid in jade. */
const TABLES = [
  { type: 34, subType: 14, pools: [72], jade: 471 },
  { type: 2, subType: 120, pools: [100], jade: 742 },
  { type: 2, subType: 14, pools: [114, 115, 116], jade: 471 },
  { type: 2, subType: 76, pools: [117], jade: 471 },
  { type: 4, subType: 76, pools: [118], jade: 471 },
] as const;
const ADVANCE = 3;
/** Draws that card tables have together in a day: how "3.64" numbers their limit. */
const LIMIT = 1;
/** How many there are. */
const MOST = 200;

/** Tables where a hero is wished for: they come more often, and at the latest after some draws. */
export default sample((player) => {
  const others = chancesOf(player, ADVANCE);
  let today = 0;

  const tables = TABLES.map(({ jade, pools, subType, type }) => {
    const over = (): void => {
      goals.over();
      for (const bell of bells) bell.reset();
    };
    const run = event(player, type, subType, { over, waits: () => bells.some(({ draws }) => !draws.free) });
    const goals = new DrawGoals(player, run);
    const paid = (): number => bells.reduce((sum, { draws }) => sum + draws.jade, 0);
    const bells = pools.map(
      (pool) =>
        new WishPool(player, pool, {
          others,
          isOpen: () => run.isSeen,
          jadeLeft: () => player.setting(jade) - paid(),
          left: () => MOST - today,
        }),
    );
    return { goals, bells, paid };
  });
  const all = tables.flatMap(({ bells, goals }) => bells.map((bell) => ({ bell, goals })));
  const find = (type: number) => all.find(({ bell }) => bell.type === type);
  const [, limited, ring] = tables;

  tellsOfDraws(player, () => ({
    infos: all.map(({ bell: { draws, type }, goals }) => ({
      choukatype: type,
      freetimesused: draws.free,
      nextresettime: player.beginOf(player.today + 1),
      looptime: goals.count,
      dayrestime: draws.jade,
      oainstime: draws.since,
    })),
    loopprizes: all.map(({ bell, goals }) => ({ type: bell.type, ...goals.state })),
    limittimes: [{ itemid: LIMIT, itemcount: today }],
    choukatimesgold: limited.goals.count,
    choukatimesgoldyb: limited.paid(),
    oaupchoukatimes: ring.goals.count,
    oachoukaybtimes2: ring.paid(),
  }));

  return {
    login: () => {
      for (const { bell } of all) bell.draws.login();
    },
    newDay: () => {
      today = 0;
      for (const { bell } of all) bell.draws.newDay();
      tellDraws(player);
    },
    '3.221': ({ choukatype, selectid }) => find(choukatype)?.bell.choose(selectid),
    '3.62': ({ autosacrifice, choukatype, counttype }) => {
      const table = find(choukatype);
      table?.bell.draws.draw(choukatype, counttype, autosacrifice, (draws) => {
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
