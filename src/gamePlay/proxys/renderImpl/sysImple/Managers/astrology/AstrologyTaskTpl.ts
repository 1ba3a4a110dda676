import { record } from '#game';

/** Something to do while the stars are watched. */
export class AstrologyTaskTpl extends record('mydb_zhanxingrenwu_tbl', {
  index: '序号|d',
  taskType: '任务类型|d',
  taskCondition: '任务条件|d',
  rwd: '奖励|s',
  doAction: '跳转id|d',
  taskStr: '任务说明|s',
}) {}
