import { record } from '#game';

/** Boxes for so many challenges in a season. */
export class ArenaRwdTpl extends record('mydb_jingjichangzhoujiangli_tbl', {
  id: 'ID|d',
  rwd: '奖励|s',
  resID: '宝箱图标|s',
  cnt: '次数|d',
}) {}
