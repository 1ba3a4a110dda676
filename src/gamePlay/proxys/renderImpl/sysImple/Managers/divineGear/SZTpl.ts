import { record, TplTable, VCus } from '#game';

/** What can be done with a piece of divine gear, and at what price. */
export class SZTpl extends record('mydb_superweapon_tbl', {
  index: '神装ID|d',
  isRand: '是否随机技能|d',
  randSkill: '随机技能池|s',
  randCostCoin: ['随机技能消耗资源|s', VCus.splitAsItems],
  randCostItem: ['随机技能消耗物品|s', VCus.splitAsItems],
  redoCostItem: ['装备重铸消耗道具|s', VCus.splitAsItems],
  redoCostCoin: ['装备重铸消耗资源|s', VCus.splitAsItems],
  /** What it becomes by a breakthrough. */
  riseItem: '目标神装id|d',
  riseEnable: '能否突破|d', // Idle: a piece that can says what it becomes.
  riseCost: ['消耗道具|s', VCus.splitAsItems],
  /** Pieces of its kind that a breakthrough takes. */
  riseNum: '消耗神装数量|d',
}) {
  static queryByID(id: number): SZTpl | null {
    return TplTable.getTbl(SZTpl).getTplInfo(id);
  }
}
