import { record, VCus } from '#game';

/** A reward for meeting a hero. */
export class HundredTpl extends record('mydb_baichouhaoli_tbl', {
  id: '序号|d',
  type: '类型|d',
  /** The item of the hero, and how many it takes. */
  condition1: '条件1|d',
  condition2: '条件2|d',
  rechargeId: '充值id|d',
  round: '轮数|d',
  describe: '描述文本|s',
  rwd: ['奖励|s', VCus.splitAsItems],
  bgUrl: '背景美术图|s',
}) {}
