import { record } from '#game';

/** Something to do while the incense burns. */
export class ZenSpiritWorldTaskTpl extends record('mydb_zhanlingrenwu_tbl', {
  index: '序号|d',
  sort: '任务内排序|d',
  type: '触发类型|s',
  condition: '任务条件|d',
  rwd: '奖励|s',
  skipId: '跳转id|d',
  desc: '任务说明|s',
}) {}
