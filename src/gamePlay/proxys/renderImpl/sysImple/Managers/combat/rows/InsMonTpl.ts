import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** The monsters of a battle. */
export class InsMonTpl extends record('mydb_insgenmon_tbl', {
  /** That of the battle. */
  id: '副本id|d',
  /** Ids with their positions, which count from 0. */
  monInfo: ['刷怪|s', VCus.splitAsInts()],
  zhenfatype: '阵法类型|d',
  zhenfalev: '阵法等级|d',
}) {
  static queryByID(id: number): InsMonTpl | null {
    return TplTable.getTbl(InsMonTpl).getTplInfo(id);
  }
}
