import { record, TplTable, VCus } from '#game';

/** A level of a beauty's favour (0), of her skill (1) or of what is added to it (2). */
export class BeautyYcTpl extends record(
  'mydb_meirenyangcheng_tbl',
  {
    type: '养成类型|d',
    lev: '等级|d',
    reqExp: '升级所需经验|d',
    /** The favour that this level needs. */
    reqHg: '要求好感等级|d',
    isMax: '最大等级|d',
    rawupCost: ['单次升级消耗|s', VCus.cusCompAttr('upCost')],
    addExp: '单次升级经验|d',
    skillLev: '技能等级|d',
    /** More for the number of her skill. */
    skillAdd: '技能伤害加成|d',
  },
  { viceKey: 'lev' },
) {
  static ofType(type: number): readonly BeautyYcTpl[] {
    return TplTable.getTbl(BeautyYcTpl).getTplInfo(0, { type }).list;
  }
}
