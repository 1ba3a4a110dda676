import { record, TplTable, VCus } from '#game';

/** A grade of a fairy artifact. */
export class FairyUpTpl extends record('mydb_xianqijinjie_tbl', {
  index: '索引|d',
  id: '仙器ID|d',
  lev: '进阶等级|d',
  cp: '评分|d',
  name: '仙器名称|s',
  intenCost: ['进阶消耗|s', VCus.splitAsItems],
  attr: ['基础属性|s', VCus.splitAsTypeValue],
  recastItems: ['返还材料|s', VCus.splitAsItems],
}) {
  static of(id: number, grade: number): FairyUpTpl | null {
    // Rows count from the artifact's number on.
    return TplTable.getTbl(FairyUpTpl).getTplInfo(id * GRADES + grade);
  }
}

const GRADES = 10;
