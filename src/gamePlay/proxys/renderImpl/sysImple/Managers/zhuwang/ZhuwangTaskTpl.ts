import { record } from '#game';

/** A goal of the day. */
export class ZhuwangTaskTpl extends record('mydb_zhuwangrenwu_tbl', {
  index: '索引|d',
  /** 0 counts fights, anything else victories. */
  taskType: '任务类型|d',
  taskCondition: '任务条件|d',
  taskRwd: '奖励|s',
  taskStr: '任务说明|s',
}) {}
