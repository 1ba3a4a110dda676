import { record, VCus } from '#game';

/** What a place gets. */
export class SupremeRankRwdTpl extends record('mydb_zhenyingjiangli_tbl', {
  id: 'ID|d',
  rank: '排名|d',
  desc: '奖励描述|s',
  rwds: ['奖励内容|s', VCus.splitAsItems],
}) {}
