import { record, VCus } from '#game';

/** What points of activity open. */
export class TaskRwdTpl extends record('mydb_meirijiangli_tbl', {
  index: 'Index|d',
  liveless: '活跃值|d',
  rwd: ['奖励道具|s', VCus.splitAsItems],
  showItem: ['奖励展示|s', VCus.splitAsItems],
  type: '任务类型|d',
}) {}
