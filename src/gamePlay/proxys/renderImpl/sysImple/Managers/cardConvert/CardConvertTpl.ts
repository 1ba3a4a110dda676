import { record, TplTable, VCus } from '#game';

/** A hero to be had for others. */
export class CardConvertTpl extends record('mydb_yingxiongduihuan_tbl', {
  index: '类型|d',
  aimCard: ['目标兑换英雄|s', VCus.splitAsItems],
  spendItem: ['固定所需兑换材料|s', VCus.splitAsItems],
  /** "form_count": any of these heroes. */
  spendCard1: ['兑换可选英雄范围1|s', VCus.splitAsInts()],
  spendCard2: ['兑换可选英雄范围2|s', VCus.splitAsInts()],
  convertNum: '可兑换次数|d',
}) {
  static all(): readonly CardConvertTpl[] {
    return TplTable.getTbl(CardConvertTpl).getFlattenList();
  }
}
