/*
 * Finds the row of a skin's level, with its price and its attributes.
 */
import { record, TplTable, VCus } from '#game';

/** A level of a skin. */
export class FeatureUpTpl extends record('mydb_shizhuangshengji_tbl', {
  id: '索引|d',
  fID: '时装id|d',
  sign: '英雄标识|d',
  lev: '等级|d',
  name: '名称|s',
  cost: ['消耗道具|s', VCus.splitAsItems],
  attr: ['属性|s', VCus.splitAsTypeValue],
}) {
  static of(fID: number, lev: number): FeatureUpTpl | null {
    // Level 0 is a skin not raised yet, which gives null without a search.
    return lev > 0 ? TplTable.getTbl(FeatureUpTpl).getFirstTplInfo({ fID, lev }) : null;
  }
}
