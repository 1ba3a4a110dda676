/*
 * Maps the table of adventures to templates and finds a name by id, empty when the id is unknown.
 */
import { record, TplTable, VCus } from '#game';

/** What may happen on an outing. */
export class BeautyAdvTpl extends record('mydb_meirenqiyu_tbl', {
  id: '奇遇id|d',
  name: '奇遇名称|s',
  rwd: ['奇遇奖励|s', VCus.splitAsItems],
}) {
  static nameOf(id: number): string {
    return TplTable.getTbl(BeautyAdvTpl).getTplInfo(id)?.name ?? '';
  }
}
