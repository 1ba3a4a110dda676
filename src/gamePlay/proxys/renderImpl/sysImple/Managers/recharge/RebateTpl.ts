import { record, VCus } from '#game';

/** A reward for what the player pays. */
export class RebateTpl extends record('mydb_chongzhifanli_tbl', {
  id: '序号|d',
  /** 1 comes by itself, 2 counts the day, 3 all that was paid so far. */
  type: '类型|d',
  order: '类型内排序|d',
  /** Yuan. */
  reqMoney: '返利金额需求|d',
  rwd: ['返利奖励|s', VCus.splitAsItems],
  desc: '文本|s',
}) {
  static readonly BY_ITSELF = 1;
  static readonly OF_DAY = 2;
}
