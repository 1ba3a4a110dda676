import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A long-running goal. */
export class AchTpl extends record('mydb_chengjiu_tbl', {
  index: '索引|d',
  /** The chain that it belongs to, and its place there, from 1 on. */
  showType: '显示类型|d',
  order: '顺序|d',
  type: '目标类型|s',
  cnt4Cpl: '完成次数|d',
  name: '目标名称|s',
  rwd: ['奖励|s', VCus.splitAsItems],
  gameactionID: '面板行为|d',
  /** Who lists it: 1 are the tasks. */
  panelType: '任务类型|d',
  funID: '功能编号|d',
}) {
  static queryByID(id: number): AchTpl | null {
    return TplTable.getTbl(AchTpl).getTplInfo(id);
  }
}
