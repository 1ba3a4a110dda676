import { record, TplTable } from '#game';

/** Somebody whom the leader of the crowd can turn into. */
export class GuysModelTpl extends record('mydb_hanxindianbingbianshen_tbl', {
  id: '变身id|d',
  model: '模型|d',
  atkAdd: '攻击系数|d',
  name: '变身名称|s',
}) {
  static find(id: number): GuysModelTpl | null {
    return TplTable.getTbl(GuysModelTpl).getTplInfo(id);
  }
}
