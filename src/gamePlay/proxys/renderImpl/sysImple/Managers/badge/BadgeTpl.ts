import { record, TplTable, VCus } from '#game';

/** A level of a badge. */
export class BadgeTpl extends record(
  'mydb_wenzhang_tbl',
  {
    id: '纹章id|d',
    /** It can awaken while it has fewer stars than this. */
    star: '星级|d',
    name: '纹章名称|s',
    /** 0 only feeds others. */
    quality: '纹章类型|d',
    /** The place that takes it, from 1 on. */
    type: '装备类型|d',
    lev: '纹章等级|d',
    /** Of all levels so far. */
    upExp: '升级累计经验|d',
    /** What it gives when another one eats it. */
    expValue: '被吞提供经验|d',
    isMax: '是否满级|d',
    attr: ['属性|s', VCus.splitAsTypeValue],
    cp: '评分|d', // Idle: the rating follows from the attributes.
    suitId: '套装id|d',
    canAwk: '是否可觉醒|d',
    awkCost: '觉醒消耗本体数量|d',
  },
  { viceKey: 'lev' },
) {
  /** By level. */
  static levelsOf(id: number): Readonly<Record<number, BadgeTpl>> | null {
    return TplTable.getTbl(BadgeTpl).getTplInfo(id);
  }

  static of(id: number, lev: number): BadgeTpl | null {
    return BadgeTpl.levelsOf(id)?.[lev] ?? null;
  }

  /** What its highest level takes. */
  static topExpOf(id: number): number {
    return Math.max(0, ...Object.values(BadgeTpl.levelsOf(id) ?? {}).map(({ upExp }) => upExp));
  }

  /** The level that so much experience reaches. */
  static levelAt(id: number, exp: number): number {
    const levels = Object.values(BadgeTpl.levelsOf(id) ?? {});
    return levels.findLast(({ upExp }) => upExp <= exp)?.lev ?? 1;
  }
}
