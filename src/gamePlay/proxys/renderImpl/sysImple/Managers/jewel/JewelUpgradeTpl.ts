import { record, TplTable, VCus } from '#game';

/** What each grade of a treasure adds. */
export class JewelUpgradeTpl extends record(
  'mydb_yibaojinjie_tbl',
  {
    id: '异宝ID|d',
    lev: '进阶等级|d',
    cost: ['进阶消耗|s', VCus.splitAsItems],
    attrs: ['基础属性|s', VCus.splitAsTypeValue],
    returnMat: ['返还材料|s', VCus.splitAsItems],
    icon: 'Icon|s',
    score: '评分|d',
    /** Copies of a hero. */
    intensifyCost: ['本体消耗|s', VCus.split2Int('_')],
  },
  { viceKey: 'lev' },
) {
  static of(id: number, lev: number): JewelUpgradeTpl | null {
    return TplTable.getTbl(JewelUpgradeTpl).getTplInfo(id)?.[lev] ?? null;
  }
}
