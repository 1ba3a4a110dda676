import { record, TplTable, VCus } from '#game';

/** How heroes are lent for a mode: 0 the divine pillar, 1 the corridor. */
export class CardSupportTpl extends record('mydb_yingxiongzhiyuan_tbl', {
  id: '序号|d',
  funcName: '功能名|s',
  type: '类型|d',
  hiredNum: '每日雇佣次数|d',
  supportNum: '每日支援次数|d',
  supportAward: ['支援英雄奖励|s', VCus.splitAsItems],
  hiredAward: ['被雇佣英雄奖励|s', VCus.splitAsItems],
  dayGetNum: '每日被雇佣可获得奖励次数|d',
  showCardNum: '支援显示的英雄数量|d',
}) {
  static queryTplByType(type: number): CardSupportTpl | null {
    return TplTable.getTbl(CardSupportTpl).getFirstTplInfo({ type });
  }
}
