import { record, TplTable, VCus } from '#game';

/** A charm at one of its levels. */
export class FateTpl extends record(
  'mydb_yunshi_tbl',
  {
    id: '索引|d',
    name: '运势名称|s',
    level: '等级|d',
    /** Two of a type can't be in the fairy places together. */
    type: '运势类型|d',
    /** It turns into another one instead of eating. */
    canUp: '是否可进阶|d',
    /** All experience that this level takes. */
    upExp: '升级经验|d',
    attr: ['属性|s', VCus.splitAsTypeValue],
    attr3: ['基础属性|s', VCus.splitAsTypeValue],
    attr4: ['激活属性|s', VCus.splitAsTypeValue],
    /** Comes on top of the others. */
    upAttr: ['进阶属性|s', VCus.splitAsTypeValue],
    /** What it gives the one that eats it, besides its own experience. */
    exp: '基础经验|d',
    exRes: ['出售获取资源|s', VCus.splitAsItems],
    desc: '运势特效描述|s',
    desc2: '运势吞噬描述|s',
    /** Only food. */
    isExpProp: '是否经验道具|d',
    exCP: '额外战力|d',
    isFairy: '是否为仙术运势|d',
    /** What it turns into, and for what. */
    upId: '进阶后运势索引|d',
    upCost: ['进阶消耗道具|s', VCus.splitAsItems],
    srcCost: '进阶消耗阅历|d',
  },
  { viceKey: 'level' },
) {
  static of(id: number, level = 1): FateTpl | null {
    return TplTable.getTbl(FateTpl).getTplInfo(id)?.[level] ?? null;
  }

  static levelsOf(id: number): readonly FateTpl[] {
    return Object.values(TplTable.getTbl(FateTpl).getTplInfo(id) ?? {});
  }

  /** The highest level that so much experience reaches. */
  static levelAt(id: number, exp: number): FateTpl | null {
    return FateTpl.levelsOf(id).findLast(({ upExp }) => upExp <= exp) ?? null;
  }
}
