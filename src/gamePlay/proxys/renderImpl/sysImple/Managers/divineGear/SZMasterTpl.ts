import { record, TplTable, VCus } from '#game';

const DIVINE = 1;

/** What four pieces give together, by the lowest level among them. */
export class SZMasterTpl extends record('mydb_qianghuadashi_tbl', {
  index: '索引|d',
  type: '类型|d',
  lev: '强化大师等级|d',
  intenLev: '全身强化等级需求|d',
  attr: ['属性|s', VCus.splitAsTypeValue],
}) {
  /** The row that a level has reached, and the one after it. */
  static reachedBy(lowest: number): { readonly now: SZMasterTpl | null; readonly next: SZMasterTpl | null } {
    const rows = TplTable.getTbl(SZMasterTpl).getTplInfo(0, { type: DIVINE }).list;
    const at = rows.findIndex(({ intenLev }) => intenLev > lowest);
    return at < 0 ? { now: rows.at(-1) ?? null, next: null } : { now: rows[at - 1] ?? null, next: rows[at] };
  }
}
