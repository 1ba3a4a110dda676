import type { Keeper } from '../Keeper';

/** Events that run now: what they hold ready is taken, and their own coins are spent. */
export class Festivals {
  constructor(private readonly _keeper: Keeper) {}

  visit(): void {
    const { role } = this._keeper;
    for (const mainid of new Set((this._keeper.heard('28.4')?.infos ?? []).flatMap(({ subid }) => subid))) {
      for (const row of role.rowsWith('mydb_huodongzi_tbl', { '主条目|d': mainid }))
        this._keeper.repeat('28.12', { mainid, subid: row['子条目|d'], num: 1 });
      for (const row of role.rowsWith('mydb_duoduoyishanshop_tbl', { '活动主条目|d': mainid }))
        this._keeper.repeat('28.99', { nindex: row['序号|d'], ntimes: 1 });
    }
  }
}
