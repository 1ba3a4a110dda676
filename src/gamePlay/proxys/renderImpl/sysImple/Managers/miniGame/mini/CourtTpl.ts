import { record, TplTable, VCus } from '#game';

/** What leaving a stone court brings, once. */
export class CourtTpl extends record('mydb_tuishi_tbl', {
  id: '院|d',
  rwd: ['奖励|s', VCus.splitAsItems],
}) {
  static find(id: number): CourtTpl | null {
    return TplTable.getTbl(CourtTpl).getTplInfo(id);
  }
}
