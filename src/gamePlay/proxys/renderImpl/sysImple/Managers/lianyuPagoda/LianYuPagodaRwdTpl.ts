import { record } from '#game';

/** A floor of the purgatory tower that gives something once. */
export class LianYuPagodaRwdTpl extends record('mydb_lianyuzhitamubiao_tbl', {
  index: '索引|d',
  recommandFloor: '目标参数|d',
  desc: '文字说明|s',
  rwd: '奖励|s',
}) {}
