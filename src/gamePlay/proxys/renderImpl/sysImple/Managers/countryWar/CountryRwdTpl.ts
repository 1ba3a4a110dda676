import { record, VCus } from '#game';

/** What a season gives, by the place reached: to players (1) and camps (2). */
export class CountryRwdTpl extends record('mydb_NationalWarreward_tbl', {
  index: '索引|d',
  type: '类型|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  rank: '名称|d',
}) {}
