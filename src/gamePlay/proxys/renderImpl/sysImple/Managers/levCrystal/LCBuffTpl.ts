import { record, TplTable, VCus } from '#game';

/** A level of the crystal's blessing. */
export class LCBuffTpl extends record('mydb_shuijingbuff_tbl', {
  id: '等级|d',
  attr: ['属性|s', VCus.splitAsTypeValue],
  /** Of the step to the next level. */
  reqItem: ['升级消耗道具|s', VCus.splitAsItems],
  reqRes: '升级消耗资源|s',
  /** Seconds for a drop of dew. */
  stuffT: '炼制时间|d',
  /** Drops that it holds. */
  stuffNum: '单次炼制上限|d',
}) {
  static queryByLevel(level: number): LCBuffTpl | null {
    return TplTable.getTbl(LCBuffTpl).getTplInfo(level);
  }
}
