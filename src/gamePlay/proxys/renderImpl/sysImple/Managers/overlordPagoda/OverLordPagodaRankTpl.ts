import { record } from '#game';

/** What places of a season's ranking get. */
export class OverLordPagodaRankTpl extends record('mydb_bazhezhitajiangli_tbl_utf8', {
  index: '索引|d',
  /** Which set of rewards. */
  type: '类型|d',
  /** The last place that gets it. */
  rank: '排名|d',
  rwdDesc: '奖励描述|s', // Idle: the row names the places.
  /** "701002,500;206001,1" */
  rwd: '奖励内容|s',
}) {}
