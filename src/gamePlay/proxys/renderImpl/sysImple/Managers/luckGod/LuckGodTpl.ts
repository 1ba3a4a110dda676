import { record, VCus } from '#game';

/** What is given for so much jade spent. */
export class LuckGodTpl extends record('mydb_caishen_tbl', {
  id: '索引|d',
  mainid: '活动主id|d',
  cost: '需要消耗元宝|d',
  type: '类型|d',
  rwd: ['奖励|s', VCus.splitAsItems],
}) {}
