import { record, VCus } from '#game';

/** A task of the hero pass. */
export class CardRewardTpl extends record('mydb_yxzl_tbl', {
  index: '序号|d',
  /** 1: of the day, 2: of the week. */
  taskType: '任务分类|d',
  /** The pass, a `RewardType`. */
  type: '战令类型|d',
  order: '任务子id|d',
  /** The day that it belongs to. */
  day: '任务轮数|d',
  enumVal: '枚举值|s',
  rwd: ['积分奖励|s', VCus.splitAsItems],
  desc: '任务说明|s',
  name: '任务名称|s',
  con: '关键值|d',
  gameactionId: '跳转行为|d',
}) {}
