import { record, TplTable } from '#game';
import { gainColumns } from './gainColumns';

/** The tiers above the first, as players read them. */
export class CardFukushoCPXSTpl extends record('mydb_fujiangzhanlixs_tbl', {
  index: '索引|d',
  id: '英雄标识|d',
  /** What a deputy must surpass. */
  cp: '副将战力|d',
  ...gainColumns,
}) {
  static queryBySign(id: number): readonly CardFukushoCPXSTpl[] {
    return TplTable.getTbl(CardFukushoCPXSTpl).getTplInfo(0, { id }).list;
  }
}
