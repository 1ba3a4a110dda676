import type { Keeper } from '../Keeper';

/** 每日试炼: the next difficulty of each, as soon as it can be won. The assistant sweeps them. */
export class Trials {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    for (const nType of new Set(this._keeper.role.table('mydb_richangfuben_tbl_utf8').map((row) => row['副本类型|d'])))
      while (this._keeper.fight('7.18', { nType, nLevel: this._levelOf(nType) + 1, num: 1 }));
  }

  private _levelOf(type: number): number {
    return this._keeper.heard('7.17')?.datas.find(({ nType }) => nType === type)?.nLevel ?? 0;
  }
}
