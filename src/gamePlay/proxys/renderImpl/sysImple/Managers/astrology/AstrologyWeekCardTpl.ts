import { record } from '#game';

/** What a night of the week card brings. */
export class AstrologyWeekCardTpl extends record('mydb_zhanxingzhouka_tbl', {
  index: '序号|d',
  days: '天数|d',
  rwd: '奖励|s',
  desc: '文本|s',
}) {}
