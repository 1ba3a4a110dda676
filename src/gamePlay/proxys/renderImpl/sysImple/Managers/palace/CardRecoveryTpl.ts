import { record, TplTable, VCus } from '#game';

/** What taking a star's growth back returns and costs. */
export class CardRecoveryTpl extends record(
  'mydb_yingxionghuitui_tbl',
  {
    star: '星级|d',
    recoveryItem: ['返还道具|s', VCus.splitAsItems],
    needItem: ['消耗道具|s', VCus.splitAsItems],
    /** "type_amount" of currencies. */
    needRes: '消耗资源|s',
    freeDay: '开服天数|d',
    /** Common heroes have rows of their own. */
    recoveryType: '回退类型|d',
    /** -1 is never free. */
    astDayNum: '每天限制次数|d',
  },
  { viceKey: 'recoveryType' },
) {
  static queryByStar(star: number): CardRecoveryTpl | null {
    return TplTable.getTbl(CardRecoveryTpl).getFirstTplInfo({ star });
  }
  static queryByStarNType(star: number, recoveryType: number): CardRecoveryTpl | null {
    return TplTable.getTbl(CardRecoveryTpl).getFirstTplInfo({ star, recoveryType });
  }
}
