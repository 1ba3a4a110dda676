import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { VCus } from '../../../../../../game/resource/pattern/resource/templates/VCus';

/** A long-running goal. */
export class AchTpl extends record('mydb_chengjiu_tbl', {
  index: '索引|d',
  cnt4Cpl: '完成次数|d',
  name: '目标名称|s',
  rwd: ['奖励|s', VCus.splitAsItems],
  gameactionID: '面板行为|d',
}) {
  static queryByID(id: number): AchTpl | null {
    return TplTable.getTbl(AchTpl).getTplInfo(id);
  }
}
