import { record, VCus } from '#game';

export class CountryTaskTpl extends record('mydb_NationalWartask_tbl', {
  /** Its bit among those claimed, too. */
  index: '索引|d',
  type: '任务类型|d',
  rwd: ['任务奖励|s', VCus.splitAsItems],
  count: '目标次数|d',
  desc: '任务描述|s',
}) {}
