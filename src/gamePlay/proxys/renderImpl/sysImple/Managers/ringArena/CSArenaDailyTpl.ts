import { record } from '#game';

/** A box for so many fights of a day. */
export class CSArenaDailyTpl extends record('mydb_kflt_baoxiang_tbl', {
  id: '宝箱索引|d',
  time: '次数|d',
  rwds: '奖励|s',
  /** Closed and claimed. */
  icon: '宝箱图标|s',
}) {}
