import { record } from '#game';

/** What places get at the end of a season, up to this one. */
export class ZhuwangRwdTpl extends record('mydb_zhuwangpaiming_tbl', {
  index: '索引|d',
  rank: '排名|d',
  rwdDesc: '奖励描述|s',
  rwd: '奖励内容|s',
}) {}
