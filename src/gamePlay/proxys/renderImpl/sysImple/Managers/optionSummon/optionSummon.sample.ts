import { chancesOf, DrawGoals, event, sample, tellDraws, tellsOfDraws, WishPool } from '#sample';

const [WINDOW, DRAW] = [12, 42];
const POOL = 49;
const ADVANCE = 3;
/** Draws a day that can be paid in jade. */
const JADE = 471;

/** A bell for one hero of the player's choice. */
export default sample((player) => {
  const run = event(player, WINDOW, DRAW, {
    waits: () => !draws.free,
    over: () => {
      goals.over();
      pool.reset();
    },
  });
  const goals = new DrawGoals(player, run);
  const jadeLeft = (): number => player.setting(JADE) - draws.jade;
  const pool = new WishPool(player, POOL, { others: chancesOf(player, ADVANCE), isOpen: () => run.id > 0, jadeLeft });
  const { draws } = pool;

  tellsOfDraws(player, () => ({
    infos: [
      {
        ...{ choukatype: POOL, freetimesused: draws.free, nextresettime: player.beginOf(player.today + 1) },
        ...{ looptime: goals.count, dayrestime: jadeLeft(), oainstime: draws.since },
      },
    ],
    loopprizes: [{ type: POOL, ...goals.state }],
  }));

  return {
    login: () => draws.login(),
    newDay: () => {
      draws.newDay();
      tellDraws(player);
    },
    '3.221': ({ choukatype, selectid }) => {
      if (choukatype === POOL) pool.choose(selectid);
    },
    '3.62': ({ autosacrifice, choukatype, counttype }) => {
      if (choukatype !== POOL) return;
      draws.draw(POOL, counttype, autosacrifice, (count) => {
        goals.count += count;
        tellDraws(player);
      });
    },
    '3.81': ({ lev, type }) => {
      if (type !== POOL) return;
      goals.claim(lev);
      tellDraws(player);
    },
  };
});
