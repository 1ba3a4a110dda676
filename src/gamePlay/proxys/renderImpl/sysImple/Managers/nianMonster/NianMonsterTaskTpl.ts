import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Something to do before the year is over. */
export class NianMonsterTaskTpl extends record('mydb_nianshourenwu_tbl', {
  index: '序号|d',
  sort: '任务内排序|d',
  type: '触发类型|s',
  condition: '任务条件|d',
  rwd: '奖励|s',
  /** 0 leads nowhere. */
  skipId: '跳转id|d',
  desc: '任务说明|s',
}) {}
