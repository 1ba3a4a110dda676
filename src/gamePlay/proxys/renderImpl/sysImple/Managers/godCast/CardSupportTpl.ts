import { record, TplTable, VCus } from '#game';

/** How many heroes guild mates lend each other for a feature, and what that brings. */
export class CardSupportTpl extends record('mydb_yingxiongzhiyuan_tbl', {
  id: '序号|d',
  funcName: '功能名|s',
  type: '类型|d',
  hiredNum: '每日雇佣次数|d',
  supportNum: '每日支援次数|d',
  supportAward: ['支援英雄奖励|s', VCus.splitAsItems],
  hiredAward: ['被雇佣英雄奖励|s', VCus.splitAsItems],
  dayGetNum: '每日被雇佣可获得奖励次数|d', // Idle: the server counts them.
  /** Own heroes to choose from; 0 is all. */
  showCardNum: '支援显示的英雄数量|d',
}) {
  static queryTplByType(type: number): CardSupportTpl | null {
    return TplTable.getTbl(CardSupportTpl).getFirstTplInfo({ type });
  }
}
