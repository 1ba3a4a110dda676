import { record, TplTable, VCus } from '#game';

/** What a hero or pet of a star adds to the building where it works. */
export class HomeLandCardTpl extends record(
  'mydb_jiayuanshangzhen_tb',
  {
    level: '星级|d',
    /** 1 pets, 2 heroes. */
    appear: '上阵类型|d',
    isAppear: '是否可上阵|d',
    /** In ten-thousandths. */
    efficiency: '单英雄效率|d',
    /** Pairs of a building and how much likelier its finds are. */
    specialEfficiency: ['单英雄建筑特殊效率|s', VCus.splitAsInts()],
    descs: ['加成描述|s', VCus.split('|')],
  },
  { viceKey: 'appear' },
) {
  static queryBy(appear: number, level: number): HomeLandCardTpl | null {
    return TplTable.getTbl(HomeLandCardTpl).getFirstTplInfo({ appear, level });
  }
}
