import { record, TplTable, VCus } from '#game';

/** A level of a relic. */
export class RelicUpTpl extends record('mydb_shenqishengji_tbl', {
  id: '索引ID|d',
  relicID: '神器ID|d',
  level: '神器等级|d',
  attrs: ['属性|s', VCus.splitAsTypeValue],
  expAttrs: '经验属性|s', // Idle: the rows of two levels tell what lies between them.
  /** An item, and a currency. */
  cost1: ['升级物品消耗|s', VCus.splitAsObj],
  cost2: ['升级资源消耗|s', VCus.splitAsTypeValue],
  maxExp: '升级所需经验|d',
  actPrev: '需求神器ID|d',
}) {
  static of(relicID: number, level: number): RelicUpTpl | null {
    return TplTable.getTbl(RelicUpTpl).getFirstTplInfo({ relicID, level });
  }
}
