import { record, TplTable, VCus } from '#game';

/** A treasure at each of its levels, from 0 on. */
export class JewelIntenTpl extends record(
  'mydb_yibaoqianghua_tbl_utf8',
  {
    id: '异宝ID|d',
    name: '异宝名称_su8|s',
    level: '强化等级|d',
    cost: ['强化消耗|s', VCus.splitAsItems],
    attrs: ['基础属性|s', VCus.splitAsTypeValue],
    /** A skill and its level. */
    buff: ['强化效果|s', VCus.split2Int('_')],
    buffDesc: '强化效果文本_su8|s',
    buffDesc2: '强化显示_su8|s',
    backItem: ['返还材料|s', VCus.splitAsItems],
    icon: 'Icon|s',
    /** Copies of a hero. */
    noumenonCost: ['本体消耗|s', VCus.split2Int('_')],
    score: '评分|d',
  },
  { viceKey: 'level' },
) {
  static of(id: number, level: number): JewelIntenTpl | null {
    return TplTable.getTbl(JewelIntenTpl).getTplInfo(id)?.[level] ?? null;
  }
}
