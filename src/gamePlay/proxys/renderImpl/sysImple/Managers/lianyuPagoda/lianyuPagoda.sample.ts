import type { Person } from '#sample';
import { isUnlocked, rankBy, sample, Tries } from '#sample';
import { OperateType, PAGODA_RANKING, PAGODA_TEAM, PagodaError, pagodaSweeps, TRIAL_FLOOR } from './PagodaAsk';

const OPENS = 125;

/** Battles for the floors of the purgatory tower, and sweeps of those that are done. */
export default sample((player) => {
  const floors = player.table('mydb_lianyuzhitajiangli_tbl');
  const targets = player.table('mydb_lianyuzhitamubiao_tbl');
  const tries = new Tries(player, pagodaSweeps);
  let top = 0;
  let claimed = 0;

  /** Robots are where their power would carry them. */
  const floorOf = ({ power }: Person): number => floors.filter((floor) => floor['推荐战力|d'] <= power).length;
  rankBy(player, PAGODA_RANKING, () => top, { worthOf: floorOf });
  const sync = (): void =>
    player.send('28.166', { curfloor: top, boughttimes: tries.bought, wipetimes: tries.used, getindex: claimed });
  const isOpen = (): boolean => isUnlocked(player, OPENS) && player.done('towerFloor') >= player.setting(TRIAL_FLOOR);

  const fight = (index: number): number => {
    const floor = floors[index - 1];
    const heroes = player.teams[PAGODA_TEAM].infos.length;
    if (!floor || index !== top + 1) return PagodaError.ER_EXIST;
    if (!heroes || heroes > floor['上阵人数|d']) return PagodaError.ER_NUMLIMIT;
    player.play(player.fight(floor['副本编号|d'], PAGODA_TEAM), (win) => {
      // Asked for twice, it is won once.
      if (!win || index !== top + 1) return { tell: sync };
      top = index;
      player.did('pass12');
      return { items: floor['首通奖励|s'], tell: sync };
    });
    return PagodaError.ER_SUCC;
  };

  const sweep = (index: number): number => {
    const floor = floors[index - 1];
    if (!floor || index > top) return PagodaError.ER_EXIST;
    if (!tries.take()) return PagodaError.ER_ENOUGH;
    player.award(floor['通关奖励|s']);
    return PagodaError.ER_SUCC;
  };

  const claim = (index: number): number => {
    const due = targets.slice(claimed, index);
    if (!due.length || due.some((row) => row['目标参数|d'] > top)) return PagodaError.ER_PRIZE;
    claimed += due.length;
    player.award(due.map((row) => row['奖励|s']).join('|'));
    return PagodaError.ER_SUCC;
  };

  const operate = (optype: number, index: number): number => {
    if (!isOpen()) return PagodaError.ER_OPEN;
    if (optype === OperateType.OP_FIGHT) return fight(index);
    if (optype === OperateType.OP_WIPE) return sweep(index);
    if (optype === OperateType.OP_GEt) return claim(index);
    if (optype !== OperateType.OP_BUY) return PagodaError.ER_ETC;
    return { done: PagodaError.ER_SUCC, none: PagodaError.ER_MAX, poor: PagodaError.ER_YB }[tries.buy()];
  };

  return {
    opensWith: OPENS,
    login: sync,
    newDay: sync,
    '28.165': ({ optype, wipefloor }) => {
      const errcode = operate(optype, wipefloor);
      player.send('28.165', { optype, errcode, wipefloor });
      if (!errcode && optype !== OperateType.OP_FIGHT) sync();
    },
  };
});
