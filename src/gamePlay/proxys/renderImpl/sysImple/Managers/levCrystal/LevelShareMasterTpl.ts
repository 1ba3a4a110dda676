import { record, TplTable, VCus } from '#game';

/** A level of the crystal. */
export class LevelShareMasterTpl extends record('mydb_dengjigongxiang_tbl', {
  level: '等级|d',
  /** The level that heroes in its places have. */
  shareLevel: '共享等级|d',
  /** For all heroes. */
  attr: ['属性|s', VCus.splitAsTypeValue],
  /** Of the step to this level. */
  upCost: ['升级消耗|s', VCus.splitAsItems],
}) {
  static queryByLevel(level: number): LevelShareMasterTpl | null {
    return TplTable.getTbl(LevelShareMasterTpl).getTplInfo(level);
  }
}
