import { record, VCus } from '#game';

/** Something to do each day or each week. */
export class DailyTaskTpl extends record('mydb_meirimubiao_tbl', {
  index: 'Index|d',
  type: '目标类型|s',
  cnt4Cpl: '完成次数|d',
  name: '目标名称|s',
  rwd: ['奖励|s', VCus.splitAsItems],
  liveless: '活跃度|d',
  gameactionID: '面板行为|d',
  panelType: '任务类型|d',
}) {}
