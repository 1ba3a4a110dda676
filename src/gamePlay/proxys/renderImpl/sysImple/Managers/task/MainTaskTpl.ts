import { record, VCus } from '#game';

/** A step of the main story, and what it asks for. */
export class MainTaskTpl extends record('mydb_zhuxianrenwu_tbl', {
  id: '任务id|d',
  name: '任务名称|s',
  desc: '任务描述|s',
  /** Currencies. */
  src: '奖励资源|s',
  type: '任务类型|d',
  type1: '目标类型|d',
  condition: '任务完成条件|d',
  parm1: '额外参数1|d',
  parm2: '额外参数2|d',
  lastTask: '前置任务|d',
  nextTask: '下个任务id|d',
  rwd: ['奖励物品|s', VCus.splitAsItems],
  gameactionID: '行为|d',
  /** Guides that begin when it is taken, and when it is done. */
  guildStart: '接取触发引导组|d',
  guildEnd: '完成触发引导组|d',
}) {}
