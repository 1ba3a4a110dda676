import { record } from '#game';

/** A group of prizes. */
export class FruitMachineTpl extends record('mydb_ouhuangzhengba_tbl', {
  id: '排序|d',
  type: '类型|d',
  probability: '组包抽到概率|d',
  /** "item_count_weight", the weight in ten-thousandths. */
  cost: '抽奖物品|s',
  itemID: '组包id|d',
}) {}
