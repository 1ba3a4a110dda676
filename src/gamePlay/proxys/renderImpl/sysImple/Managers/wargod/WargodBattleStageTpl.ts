import { record } from '#game';

/** The five phases of the tournament. */
export class WargodBattleStageTpl extends record('mydb_wushentansaicheng_tbl', {
  id: '主键|d',
  stage: '比赛阶段|d',
  name: '阶段名称|s',
  time: '比赛时间|s',
  desc: '阶段说明|s',
  round: '轮数|d',
}) {}
