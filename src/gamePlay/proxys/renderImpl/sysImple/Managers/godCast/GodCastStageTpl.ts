import { record, VCus } from '#game';

/** A stage of both pillars: each is held by a line-up of its own. */
export class GodCastStageTpl extends record('mydb_shenzhuguanqia_tbl', {
  id: '编号|d',
  level: '关卡难度|d',
  stage: '关卡序号|d',
  leftIns: '左柱副本id|d',
  rightIns: '右柱副本id|d',
  /** Besides the victory. */
  desc1: '条件2描述|s',
  desc2: '条件3描述|s',
  rwd: ['关卡奖励|s', VCus.splitAsItems],
}) {}
