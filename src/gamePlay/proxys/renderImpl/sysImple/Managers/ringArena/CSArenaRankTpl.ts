import { record } from '#game';

/** What places of the ring get; the last one of each bracket is named. */
export class CSArenaRankTpl extends record('mydb_kflt_jiangli_tbl', {
  id: '排名索引|d',
  range: '对手区间|s',
  srwds: '赛季奖励|s',
  drwds: '每日奖励|s',
}) {}
