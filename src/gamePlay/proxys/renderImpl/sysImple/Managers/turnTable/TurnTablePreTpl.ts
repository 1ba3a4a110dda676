import { record, TplTable } from '#game';

/** How likely a prize is. */
export class TurnTablePreTpl extends record('mydb_zhuanpanjiangliyulan_tbl', {
  index: '索引|d',
  type: '类型|d',
  /** In ten-thousandths. */
  probability: '概率|d',
  name: '物品名称|s', // Idle: the prize itself says it.
}) {
  static queryByType(type: number): readonly TurnTablePreTpl[] {
    return TplTable.getTbl(TurnTablePreTpl).getTplInfo(0, { type }).list;
  }
}
