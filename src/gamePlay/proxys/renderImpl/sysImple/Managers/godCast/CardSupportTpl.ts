import { record, VCus } from '#game';

/** Heroes that players lend each other, for a feature. */
export class CardSupportTpl extends record('mydb_yingxiongzhiyuan_tbl', {
  id: '序号|d',
  type: '类型|d',
  hiredNum: '每日雇佣次数|d',
  supportNum: '每日支援次数|d',
  dayGetNum: '每日被雇佣可获得奖励次数|d',
  showCardNum: '支援显示的英雄数量|d',
  funcName: '功能名|s',
  supportAward: ['支援英雄奖励|s', VCus.splitAsItems],
  hiredAward: ['被雇佣英雄奖励|s', VCus.splitAsItems],
}) {}
