import type { Keeper } from '../Keeper';
import { placeOf } from './placeOf';

/** 每日精选: chips that errands bring buy the best that they are enough for. */
export class DailyPicks {
  constructor(private readonly _keeper: Keeper) {}

  visit(): void {
    const { role } = this._keeper;
    const wanted = role
      .table('mydb_meirijingxuanshop_tbl')
      .map((row) => ({ index: row['序号|d'], place: placeOf(row['商品道具id|d'], this._keeper) }))
      .filter(({ place }) => place >= 0)
      .sort((a, b) => a.place - b.place);
    for (const { index } of wanted) this._keeper.repeat('28.144', { index, times: 1 });
  }
}
