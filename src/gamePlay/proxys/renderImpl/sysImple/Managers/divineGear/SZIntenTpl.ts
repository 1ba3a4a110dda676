import { record, TplTable, VCus } from '#game';

/** A level of a piece of divine gear. */
export class SZIntenTpl extends record(
  'mydb_superweaponqianghua_tbl',
  {
    id: '神装ID|d',
    lev: '强化等级|d',
    /** Ten-thousandths. */
    oppo: '成功率|d',
    attr: ['属性|s', VCus.splitAsTypeValue],
    costItem: ['消耗道具|s', VCus.splitAsItems],
    costCoin: ['消耗资源|s', VCus.splitAsItems],
    meltItem: '分解获得道具|s',
    meltCoin: '分解获得资源|s',
    oppoDesc: '概率展示|s',
    /** The charm that takes a failure's harm. */
    intenDef: ['消耗保护符|s', VCus.splitAsItems],
    advanceAttr: ['进阶属性条目|s', VCus.splitAsTypeValue],
  },
  { viceKey: 'lev' },
) {
  static of(id: number, lev: number): SZIntenTpl | null {
    return TplTable.getTbl(SZIntenTpl).getTplInfo(id)?.[lev] ?? null;
  }
}
