import { record, VCus } from '#game';

/** A reward for stages cleared, in the order of the table. */
export class StageRwdTpl extends record('mydb_maoxianjieduanjiangli_tbl', {
  id: '序号|d',
  reqStage: '需求关卡数|d',
  rwdInfo: ['奖励|s', VCus.splitAsItems],
}) {}
