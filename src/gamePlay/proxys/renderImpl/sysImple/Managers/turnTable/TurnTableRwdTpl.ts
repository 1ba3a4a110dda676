import { record, TplTable, VCus } from '#game';

/** A box that a wheel's luck opens. */
export class TurnTableRwdTpl extends record('mydb_zhuanpanjifen_tbl', {
  /** What a claim names. */
  parm: '前端索引|d',
  /** Its bit in the wheel's record. */
  index: '索引|d',
  type: '类型|d',
  rwd: ['道具|s', VCus.splitAsItems],
  luck: '幸运值|d',
}) {
  static queryByType(type: number): readonly TurnTableRwdTpl[] {
    return TplTable.getTbl(TurnTableRwdTpl).getTplInfo(0, { type }).list;
  }
}
