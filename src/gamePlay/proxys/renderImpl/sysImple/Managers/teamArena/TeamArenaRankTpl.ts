import { record, VCus } from '#game';

/** What places of the team arena get. */
export class TeamArenaRankTpl extends record('mydb_zuduipaihangjl_tbl_utf8', {
  id: '编号|d',
  rank: '排名|d',
  rankDec: '排名显示|s',
  rwd: ['奖励|s', VCus.splitAsItems],
}) {}
