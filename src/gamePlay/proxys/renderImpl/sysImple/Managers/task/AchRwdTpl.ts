import { record, VCus } from '#game';

/** What points of achievements open. */
export class AchRwdTpl extends record('mydb_chengjiumubiao_tbl', {
  index: 'Index|d',
  liveless: '成就点|d',
  rwd: ['奖励道具|s', VCus.splitAsItems],
  showItem: ['奖励展示|s', VCus.splitAsItems],
}) {}
