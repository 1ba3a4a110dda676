import { record } from '#game';

/** A box for so many fights. */
export class TeamArenaCntTpl extends record('mydb_zuduicishujiangli_tbl', {
  id: '编号|d',
  cnt: '次数|d',
  rwd: '奖励|s',
}) {}
