import { record } from '#game';

/** What may lie under a prize card. */
export class CSArenaRwdTpl extends record('mydb_kflt_jiangpinku_tbl', {
  id: '奖品索引|d',
  type: '奖品类型|d',
  rwds: '奖品|s',
}) {}
