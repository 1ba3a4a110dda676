import { record } from '#game';

/** Who meets whom, by level. */
export class WargodBattleGroupTpl extends record('mydb_wushentanfenzu_tbl', {
  id: '主键|d',
  levs: '等级区间|s',
  name: '分组名称|s',
  type: '分组类型|d',
}) {}
