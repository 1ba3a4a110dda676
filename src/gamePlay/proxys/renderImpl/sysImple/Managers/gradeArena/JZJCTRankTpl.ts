import { record, VCus } from '#game';

/** What somebody gets who has come so far in the peak. */
export class JZJCTRankTpl extends record('mydb_mijingduijuejiangli_tbl_utf8', {
  id: 'ID|d',
  rank: '排名|d',
  desc: '奖励描述|s',
  rwd: ['奖励内容|s', VCus.splitAsItems],
}) {}
