import type { stMingwenInfo } from '#netData';
import { CELLS, isLockable, kindOf } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/graph/graphCells';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** All heroes wear the first page. */
const PAGE = 0;

/** 铭文: one page with the best of all, which everybody who fights wears. */
export class Inscriptions implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    while (this._byLevel().some(({ onlyId }) => this._keeper.ask('3.164', { onlyId })));
    const left = this._byLevel();
    for (let cellindex = 0; cellindex < CELLS; cellindex++) {
      if (isLockable(cellindex)) this._keeper.ask('3.186', { pageVal: PAGE, cellindex });
      const next = left.findIndex((each) => this._kindOf(each) === kindOf(cellindex));
      const [best] = next < 0 ? [] : left.splice(next, 1);
      if (best) this._keeper.ask('3.163', { pageVal: PAGE, cellindex, onlyId: best.onlyId });
    }
    for (const { cardonlyid, mingwen } of this._keeper.team.fighters)
      if (mingwen !== PAGE + 1) this._keeper.ask('3.166', { cardonlyid, pageVal: PAGE });
  }

  /** The best first. */
  private _byLevel(): stMingwenInfo[] {
    return (this._keeper.heard('3.161')?.packageData ?? []).sort((a, b) => b.lev - a.lev);
  }

  private _kindOf({ baseId }: stMingwenInfo): number | undefined {
    return this._keeper.role.rowWith('mydb_mingwen_tbl', { '铭文id|d': baseId })?.['类型|d'];
  }
}
