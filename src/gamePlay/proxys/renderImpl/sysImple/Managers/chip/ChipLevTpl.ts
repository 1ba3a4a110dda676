import { record } from '#game';

/** Before the first "_". */
const ownerOf = (attrs: string): number => (attrs === '' ? -1 : Number.parseInt(attrs, 10));

/** A level of an antique, with what it costs and gives. */
export class ChipLevTpl extends record(
  'mydb_gudongshengji_tbl',
  {
    cid: '古董ID|d',
    lev: '强化等级|d',
    type: '类型|d',
    rank: '评分|d',
    commonChip: '消耗古董2|d',
    costItem: '消耗道具|s',
    costCoin: '消耗资源|s',
    backItem: '重置返还|s',
    attrCamp: '阵营属性|s',
    attrJob: '职业属性|s',
    itemBack: '分解返还物品|s',
    rollCost1: '洗炼消耗道具|s',
    rollCost2: '洗炼消耗资源|s',
    lockCost1: '锁定增加道具消耗|s',
    lockCost2: '锁定增加资源消耗|s',
    lockCost11: '锁定增加道具消耗1|s',
    lockCost21: '锁定增加资源消耗1|s',
    chipCost: '消耗古董|s',
  },
  { viceKey: 'lev' },
) {
  /** Whose heroes its attributes are for; -1 is all. */
  get job(): number {
    return ownerOf(this.attrJob);
  }

  get camp(): number {
    return ownerOf(this.attrCamp);
  }
}
