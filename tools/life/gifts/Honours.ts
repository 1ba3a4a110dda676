import type { Keeper } from '../Keeper';

const ALL = 3;

/** 图鉴 and 榜单: jade for each hero that one has met, for the camps, and for how far the first of the server have come. */
export class Honours {
  constructor(private readonly _keeper: Keeper) {}

  claim(): void {
    const { heroes, role } = this._keeper;
    for (const sign of new Set(heroes.all.map((hero) => heroes.signOf(hero))))
      this._keeper.ask('3.231', { heroId: sign });
    for (const camp of new Set(role.table('mydb_tujianjiangli_tbl').map((row) => row['阵营|d'])))
      this._keeper.repeat('3.232', { camp });
    const arrayindex = role.table('mydb_paihangbangchengjiu_tbl').map((row) => row['索引|d']);
    this._keeper.ask('28.1', { opttype: ALL, arrayindex });
  }
}
