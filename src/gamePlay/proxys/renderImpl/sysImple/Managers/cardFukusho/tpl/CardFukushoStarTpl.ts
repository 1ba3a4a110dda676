import { record, TplTable } from '#game';
import { gainColumns } from './gainColumns';

/** What deputies of a star give a hero. */
export class CardFukushoStarTpl extends record('mydb_fujiangxingji_tbl', {
  index: '索引|d',
  /** The sign of the hero that they serve. */
  id: '英雄标识|d',
  star: '副将星级|d',
  ...gainColumns,
}) {
  /** The row of the highest star that the deputy has reached. */
  static reachedBy(id: number, star: number): CardFukushoStarTpl | null {
    const rows = TplTable.getTbl(CardFukushoStarTpl).getTplInfo(0, { id }).list;
    return rows.reduce<CardFukushoStarTpl | null>(
      (best, row) => (row.star <= star && row.star > (best?.star ?? 0) ? row : best),
      null,
    );
  }
}
