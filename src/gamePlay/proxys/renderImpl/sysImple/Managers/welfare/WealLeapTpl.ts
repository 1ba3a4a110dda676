import { record, TplTable } from '#game';

/** A gift for so many days with a payment. */
export class WealLeapTpl extends record('mydb_chongzhitianshu_tbl', {
  id: '索引|d',
  round: '轮数|d',
  days: '累计充值天数|d',
  name: '奖励名称|s',
  /** What must be paid in a day for it to count, in premium currency. */
  minYb: '最少充值金额(元宝)|d',
  award: '对应奖励|s',
  /** What a claim names. */
  type: '类型|d',
}) {
  static queryByRound(round: number): readonly WealLeapTpl[] {
    return TplTable.getTbl(WealLeapTpl).getTplInfo(0, { round }).list;
  }
}
