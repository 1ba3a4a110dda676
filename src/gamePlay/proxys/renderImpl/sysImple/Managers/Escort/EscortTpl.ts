import { record, VCus } from '#game';

/** A grade of goods. */
export class EscortTpl extends record('mydb_yunbiao_tbl', {
  quality: '任务品质|d',
  taskItem: ['任务奖励|s', VCus.splitAsItems],
  lootItem: ['掠夺奖励|s', VCus.splitAsItems],
  picRes: '任务图标|s',
  /** Seconds. */
  taskTime: '任务时间|d',
}) {}
