import { record, VCus } from '#game';

/** Something to do on a day of the path. */
export class FindGodTpl extends record('mydb_xunxianzhilu_tbl', {
  id: '序号|d',
  days: '天数|d',
  enum: '任务枚举|s',
  key: '关键值|d',
  clip: '跳转行为|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  desc: '说明|s',
}) {}
