import { record, TplTable } from '#game';

/** What so many badges of a suit give together, each with so many stars. */
export class BadgeSuitTpl extends record(
  'mydb_wenzhangtz_tbl',
  {
    suitId: '套装ID|d',
    name: '套装名称|s',
    desc: '套装描述|s',
    type: '装备类型|d',
    lev: '套装收集进度|d',
    /** "id_level" */
    suitSkill: '套装技能|s',
    star: '星级|d',
  },
  { force2Arr: true },
) {
  static of(suitId: number): readonly BadgeSuitTpl[] {
    return TplTable.getTbl(BadgeSuitTpl).getTplInfo(suitId) ?? [];
  }
}
