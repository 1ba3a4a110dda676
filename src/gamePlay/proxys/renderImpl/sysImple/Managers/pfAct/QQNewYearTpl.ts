import { record } from '#game';

/** Something to do for the red packet of the New Year. */
export class QQNewYearTpl extends record('mydb_shouqhongbao_tbl', {
  id: '序号|d',
  type: '活动类型|d',
  name: '任务名称|s',
  desc: '任务描述|s',
  rwdItem: '任务奖励|s',
  /** How far to come. */
  reqNum: '额外参数|d',
  /** What it adds to the packet, in fen. */
  rwdRMB: '任务返钱|d',
}) {}
