import { record } from '#game';

/** A line-up to learn from. */
export class CardRecommTeamTpl extends record('mydb_tuijianzhenrong_tbl', {
  index: '主键|d',
  name: '阵容名称|s',
  /** With markup. */
  desc: '阵容说明|s',
  type: '类型|d',
  /** Hero, level and perhaps a mark: "200205_60|200705_60_1". */
  card: '包含英雄|s',
}) {}
