import { record, TplTable } from '#game';

/** Goods that draws unlock. */
export class MoreActTpl extends record('mydb_duoduoyishanshop_tbl', {
  id: '序号|d',
  /** The entry that sells it. */
  actID: '活动主条目|d',
  /** Draws that unlock it. */
  goal: '解锁目标|d',
  items: '可兑换商品|s',
  /** item_count */
  costs: '所需道具|s',
  limit: '限购次数|d',
}) {
  static queryByEntry(actID: number): readonly MoreActTpl[] {
    return TplTable.getTbl(MoreActTpl)
      .getFlattenList()
      .filter((row) => row.actID === actID);
  }
}
