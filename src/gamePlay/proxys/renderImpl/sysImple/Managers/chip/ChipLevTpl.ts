import { record, TplTable, VCus } from '#game';

/** Of attributes that belong to a camp or a job; without any it is for all. */
const ownerOf = ([first]: readonly (readonly number[])[]): number => first?.[0] ?? -1;

/** A level of an antique, with what it costs and gives. */
export class ChipLevTpl extends record(
  'mydb_gudongshengji_tbl',
  {
    cid: '古董ID|d',
    lev: '强化等级|d',
    type: '类型|d',
    rank: '评分|d',
    // --- The next level
    costItem: ['消耗道具|s', VCus.splitAsItems],
    costCoin: ['消耗资源|s', VCus.splitAsItems],
    /** Antiques of the same name, by any of its forms. */
    chipCost: ['消耗古董|s', VCus.splitAsObj],
    /** Stands in for one. */
    commonChip: '消耗古董2|d',
    // --- What it gives
    /** Camp, attribute, value; -1 is every camp. */
    attrCamp: ['阵营属性|s', VCus.splitAsInts()],
    attrJob: ['职业属性|s', VCus.splitAsInts()],
    backItem: ['重置返还|s', VCus.splitAsItems],
    itemBack: ['分解返还物品|s', VCus.splitAsItems],
    // --- Rerolls, and what is added when camp or job are to stay
    rollCost1: ['洗炼消耗道具|s', VCus.splitAsItems],
    rollCost2: ['洗炼消耗资源|s', VCus.splitAsItems],
    lockCost1: ['锁定增加道具消耗|s', VCus.splitAsItems],
    lockCost2: ['锁定增加资源消耗|s', VCus.splitAsItems],
    lockCost11: ['锁定增加道具消耗1|s', VCus.splitAsItems],
    lockCost21: ['锁定增加资源消耗1|s', VCus.splitAsItems],
  },
  { viceKey: 'lev' },
) {
  static of(id: number, level: number): ChipLevTpl | null {
    return TplTable.getTbl(ChipLevTpl).getTplInfo(id)?.[level] ?? null;
  }

  /** Whose heroes its attributes are for; -1 is all. */
  get job(): number {
    return ownerOf(this.attrJob);
  }
  get camp(): number {
    return ownerOf(this.attrCamp);
  }
}
