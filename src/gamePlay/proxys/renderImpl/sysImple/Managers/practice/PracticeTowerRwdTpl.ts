import { record } from '#game';

/** A floor of the trial tower that gives something once. */
export class PracticeTowerRwdTpl extends record('mydb_shilianzhitamubiao_tbl', {
  index: '索引|d',
  recommandFloor: '目标参数|d',
  desc: '文字说明|s',
  rwd: '奖励|s',
}) {}
