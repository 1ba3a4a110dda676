/*
 * Plays the server's side of the golden eggs for a sample player. A Lottery keeps the draws, the
 * free ones and the hammers, and the event reads its progress from there. A "13.57" request draws,
 * then sends the new counts and the prizes.
 */
import { event, Lottery, sample } from '#sample';
import { eggChances } from './eggChances';

const TYPE = 10;
const EGG = 30;
const HAMMER = 368; // 砸金蛋用的锤子（道具）
const ONE = 369; // 砸一次金蛋用几把锤子
const TEN = 370; // 砸十次金蛋用几把锤子
const FREE = 372; // 砸金蛋的免费次数
const Ret = { DONE: 1, CLOSED: 2, SHORT: 3, FULL: 4 } as const;

/** Golden eggs: one a day is free, all others take a hammer. */
export default sample((player) => {
  // A function and not a list, because it reads run, which is declared further down: it can be
  // called only once run exists.
  const chances = () =>
    player
      .table('mydb_fenbao_tbl')
      .filter((row) => row['类型|d'] === run.items[0]?.['关键字3|d'])
      .flatMap((row) => eggChances(row['抽奖物品|s'], row['非作弊概率|s']));
  const lottery = new Lottery(player, {
    item: player.setting(HAMMER),
    prices: { one: player.setting(ONE), ten: player.setting(TEN) },
    free: player.setting(FREE),
    chances,
  });
  const run = event(player, TYPE, EGG, {
    rounds: true,
    count: () => lottery.count,
    waits: () => lottery.hasFree,
    invites: () => lottery.hasItems,
    over: () => lottery.over(),
  });
  const tell = (): void => player.send('13.58', { times: lottery.free, totaldraw: lottery.count });

  return {
    opensWith: run,
    login: tell,
    newDay: () => {
      lottery.newDay();
      tell();
    },
    '13.57': ({ type }) => {
      const draws = type === 1 ? 10 : 1;
      // Without a running event nothing is drawn, so neither a free smash nor a hammer is used up.
      const { prizes, refused } = run.id ? lottery.draw(draws) : { prizes: [], refused: 'closed' };
      if (refused) {
        player.result('13.57', refused === 'closed' ? Ret.CLOSED : refused === 'full' ? Ret.FULL : Ret.SHORT);
        return;
      }
      player.did('pass20', draws);
      // The counts go out before the prizes, so the client has them when the result arrives.
      tell();
      const items = prizes.map(({ count, item }) => ({ itemid: item, itemcount: count }));
      player.result('13.57', Ret.DONE, { items });
    },
  };
});
