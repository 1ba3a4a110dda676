/*
 * Answers "2.210", which either chooses a pool or draws from the chosen one, and sends the state
 * as "2.211". A draw goes from the deepest row reached through payment to the prizes, then to the
 * state and the result. The chosen pool, the day's jade draws and the draws since the last sure
 * prize live in the closure and are shared by all handlers.
 */
import type { Row } from '#sample';
import { boughtWith, chancesIn, draw, JADE, numbers, Retold, sample, unpacked, Yard } from '#sample';
import { TowerOper } from './TowerOper';

/** Results of "2.210". */
const Ret = { DONE: 0, CLOSED: 1, TOO_FEW: 2 } as const;
const TOWER = 5;
const POOLS = [0, 1] as const;

/** Two pools of stars. They deepen with the tower, and after so many draws the best comes for sure. */
export default sample((player) => {
  const yard = Yard.of(player);
  const rows = player.table('mydb_jiayuanxingxiu_tbl');
  const results = new Retold(player);
  let pool = 0;
  /** Draws for jade, today. */
  let bought = 0;
  const since = [0, 0];
  let told = '';

  // A pair holds an index into `reached` and the least value there: [1, 60] asks for player level
  // 60, [2, 3] for a tower of level 3. All must hold; a row without pairs counts as reached.
  const isReached = (row: Row<'mydb_jiayuanxingxiu_tbl'>): boolean => {
    const reached = [player.serverDay, player.level, yard.at(TOWER)?.level ?? 0];
    return numbers(row['解锁条件|s']).every(([kind, value]) => reached[kind] >= value);
  };
  /** The deepest that is reached; none while the pool is closed. */
  const rowOf = (type: number) => rows.findLast((row) => row['卡池类型|d'] === type && isReached(row));
  const state = () => {
    const [south, north] = POOLS.map(rowOf);
    return {
      XingxiuSelect: pool,
      NanLevel: south?.['卡池等级|d'] ?? 0,
      BeiLevel: north?.['卡池等级|d'] ?? 0,
      NanUnlock: !!south,
      BeiUnlock: !!north,
      ybrecord: bought,
    };
  };
  const tell = (): void => {
    told = JSON.stringify(state());
    player.send('2.211', state());
  };

  // Items are tried for all draws at once, then jade for all of them; the two are never mixed.
  // With a limit of 50 and 45 bought today, ten draws for jade are refused, while a single one may
  // still pass.
  const pay = (row: Row<'mydb_jiayuanxingxiu_tbl'>, draws: number): boolean => {
    const [[item, each]] = numbers(row['抽奖道具消耗|s']);
    if (player.pay(`${item}_${each * draws}`)) return true;
    if (bought + draws > row['元宝抽奖次数|d'] || !player.pay(`${JADE}_${row['元宝抽奖消耗|d'] * draws}`)) return false;
    bought += draws;
    // What jade buys is this; the stars come with it.
    player.gain(boughtWith(player, draws));
    return true;
  };
  const prize = (row: Row<'mydb_jiayuanxingxiu_tbl'>): string => {
    // Counted for each prize, not each request: with a limit of 50 and 45 behind, the fifth of ten
    // draws is the sure one, and the other five count from 0 again.
    since[pool]++;
    const isDue = since[pool] >= row['保底次数|d'];
    if (isDue) since[pool] = 0;
    const packs = numbers(row['奖励组包|s']).map(([item, weight]) => ({ item, count: 1, weight }));
    const contentsOf = (pack: number) => chancesIn(player.row('mydb_xingxiuzubao_tbl', pack)?.['组包内容|s'] ?? '');
    const chances = isDue ? contentsOf(Number(row['保底组包|s'])) : unpacked(packs, contentsOf);
    const { count, item } = draw(chances, Math.random());
    return `${item}_${count}`;
  };

  return {
    opensWith: 216, // 观星楼
    login: () => {
      tell();
      results.tellAgain();
    },
    newDay: () => {
      bought = 0;
      tell();
    },
    did: (what) => {
      if ((what === 'home' || what === 'roleLevel') && told && JSON.stringify(state()) !== told) tell();
    },
    '2.210': ({ operate, param1 }) => {
      if (operate === TowerOper.CHOOSE) {
        if (param1 !== pool && POOLS.some((type) => type === param1) && rowOf(param1)) pool = param1;
        tell();
        return;
      }
      if (operate !== TowerOper.DRAW || (param1 !== 0 && param1 !== 1)) return;
      const row = rowOf(pool);
      const draws = param1 ? 10 : 1;
      if (!row || !pay(row, draws)) {
        player.result('2.210', row ? Ret.TOO_FEW : Ret.CLOSED, { parm1: TowerOper.DRAW });
        return;
      }
      const items = player.gain(Array.from({ length: draws }, () => prize(row)).join('|'));
      player.did('stargaze', draws);
      tell();
      results.tell((parm5) => player.result('2.210', Ret.DONE, { parm1: TowerOper.DRAW, items, parm5 }));
    },
  };
});
