import type { Keeper } from '../Keeper';

/** 蟠桃园: five peaches a day, and a gift for each tree. */
export class PeachGarden {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    while (this._pick());
    for (const row of this._keeper.role.table('mydb_pantaoyuanjieduan_tbl'))
      this._keeper.ask('7.27', { index: row['索引ID|d'] });
  }

  private _pick(): boolean | null {
    const { peachindex, treeindex } = this._keeper.heard('7.26') ?? {};
    return this._keeper.fight('7.24', { treeindex, peachindex });
  }
}
