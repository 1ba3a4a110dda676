import { record } from '#game';

/** What an ore can hold. */
export class AppraisalTpl extends record('mydb_jianbaohang_tbl', {
  id: '序号|d',
  quality: '品质|d',
  probability: '概率（权值）|d',
  rwd: '兑换奖励|s',
  showKuangShi: '显示矿石|s', // Idle: the stone shows by its quality.
  desc: '说明|s',
  show: '展示|s',
}) {}
