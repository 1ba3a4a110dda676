import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A task that earns points of a pass. */
export class TimeZLTpl extends record('mydb_xianshizhanlingrenwu_tbl', {
  id: '序号|d',
  /** Names the pass. */
  mainid: '活动mainid|d',
  /** 1: of the day, 2: of the week. */
  type: '任务分类|d',
  round: '任务轮数|d',
  taskID: '任务子id|d',
  rwd: '积分奖励|s',
  name: '任务名称|s',
  desc: '任务说明|s',
  value: '关键值|d',
  action: '跳转行为|d',
  /** What is counted. */
  reqType: '枚举值|s',
}) {}
