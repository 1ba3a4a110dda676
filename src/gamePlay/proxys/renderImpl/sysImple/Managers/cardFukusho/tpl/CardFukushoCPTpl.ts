import { record, TplTable } from '#game';
import { gainColumns } from './gainColumns';

/** What deputies give a hero for their combat power. */
export class CardFukushoCPTpl extends record('mydb_fujiangzhanli_tbl', {
  index: '索引|d',
  /** The sign of the hero that they serve. */
  id: '英雄标识|d',
  /** The most that belongs to this tier. */
  cp: '副将战力|d',
  ...gainColumns,
}) {
  /** The tier of a power, and how many lie below it. */
  static tierOf(id: number, power: number): { readonly row: CardFukushoCPTpl | undefined; readonly tier: number } {
    const rows = TplTable.getTbl(CardFukushoCPTpl).getTplInfo(0, { id }).list;
    const tier = Math.max(
      0,
      rows.findIndex(({ cp }) => cp >= power),
    );
    return { row: rows[tier], tier };
  }
}
