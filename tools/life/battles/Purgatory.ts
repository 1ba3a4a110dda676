import { OperateType, PAGODA_TEAM } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/lianyuPagoda/PagodaAsk';
import { LineUps } from '../heroes/LineUps';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';

const SWEEPS = 4;

/** 炼狱塔: floor by floor with as many as each lets in, what was reached, and the sweeps of the day. */
export class Purgatory {
  private readonly _lineUps = new LineUps(this._keeper);

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    while (this._climb());
    for (const row of this._keeper.role.table('mydb_lianyuzhitamubiao_tbl'))
      this._keeper.ask('28.165', { optype: OperateType.OP_GEt, wipefloor: row['索引|d'] });
    this._keeper.repeat('28.165', { optype: OperateType.OP_WIPE, wipefloor: this._top }, SWEEPS);
  }

  private _climb(): boolean | null {
    const floor = this._keeper.role.table('mydb_lianyuzhitajiangli_tbl')[this._top];
    if (!floor) return false;
    this._lineUps.save(PAGODA_TEAM, this._best(floor['上阵人数|d']));
    return this._keeper.fight('28.165', { optype: OperateType.OP_FIGHT, wipefloor: this._top + 1 });
  }

  private _best(count: number): Hero[] {
    const { heroes, team } = this._keeper;
    const best = [...team.fighters].sort((a, b) => heroes.starOf(b) - heroes.starOf(a)).slice(0, count);
    return team.fighters.filter((hero) => best.includes(hero));
  }

  private get _top(): number {
    return this._keeper.heard('28.166')?.curfloor ?? 0;
  }
}
